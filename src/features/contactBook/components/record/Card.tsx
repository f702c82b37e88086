import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { shadow } from '@/components/shadow';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface CardProps {
  /** A text key, or the name of an item. */
  title?: string;
  titleRightElement?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A leaf of the contact book: what stands together in it. */
export const Card = ({ title, titleRightElement, containerStyle, children }: CardProps) => (
  <View style={[styles.card, shadow, containerStyle]}>
    {!!title && (
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {titleRightElement}
      </View>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 15,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.background.primary,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 46,
  },
  title: { flexShrink: 1, fontSize: font.size.l, fontWeight: font.weight.bold },
});
