/*
 * Lays out one form row from two optional parts, a head with the title and a content box beneath
 * it. It holds no state; the props decide which parts are drawn and which borders and paddings
 * apply.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';

interface ItemWrapperProps {
  /** A text key, or the name of an item. */
  title: string;
  /**
   * Adds the asterisk after the title and checks nothing.
   */
  required?: boolean;
  noBorder?: boolean;
  headerRight?: ReactNode;
  /**
   * Drops the whole head, so the asterisk and headerRight go with the title. The content then gets
   * its own top padding, which the head would otherwise make up for.
   */
  hideTitle?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A titled row of a form, with what is entered at its right end or below. */
export const ItemWrapper = ({
  title,
  required = false,
  noBorder = false,
  headerRight,
  hideTitle = false,
  contentStyle,
  children,
}: ItemWrapperProps) => (
  <View style={[styles.item, noBorder && styles.noBorder]}>
    {!hideTitle && (
      <View style={styles.head}>
        <View style={styles.title}>
          <Text style={styles.name}>{title}</Text>
          {required && <Text style={styles.required}>*</Text>}
        </View>
        {headerRight}
      </View>
    )}
    {!!children && (
      <View style={[styles.content, hideTitle && styles.only, contentStyle]}>{children}</View>
    )}
  </View>
);

/**
 * The head's 45 and the border's 1 make up the row's minimum of 46.
 */
const styles = StyleSheet.create({
  item: {
    width: '100%',
    minHeight: 46,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  noBorder: { borderTopWidth: 0 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 45,
  },
  title: { flexDirection: 'row', flexShrink: 1, gap: 2 },
  name: { flexShrink: 1 },
  required: { color: colors.text.error },
  content: { width: '100%', paddingBottom: 12 },
  only: { paddingTop: 12 },
});
