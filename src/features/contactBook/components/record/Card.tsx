import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FieldGroup } from '@/components/Card';
import { Text } from '@/components/Text';

interface CardProps {
  /** A text key, or the name of an item. */
  title?: string;
  titleRightElement?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A leaf of the contact book: the rows that stand together in it. */
export const Card = ({ title, titleRightElement, containerStyle, children }: CardProps) => (
  <FieldGroup style={[styles.card, containerStyle]}>
    {!!title && (
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title} variant="title">
          {title}
        </Text>
        {titleRightElement}
      </View>
    )}
    {children}
  </FieldGroup>
);

const styles = StyleSheet.create({
  card: { borderRadius: 8 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 46,
    paddingHorizontal: 15,
    paddingVertical: 8,
  },
  // A name without a blank breaks, too.
  title: { flexShrink: 1, minWidth: 0 },
});
