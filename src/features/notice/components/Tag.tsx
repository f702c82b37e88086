import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface TagProps {
  /** A text key. */
  children?: string;
  /** Its ground; grey without one. */
  color?: string;
}

export const Tag = ({ children, color }: TagProps) => (
  <Text style={[styles.tag, !!color && [styles.strong, { backgroundColor: color }]]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  tag: {
    flexShrink: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: colors.background.lightGrey,
    color: colors.text.secondary,
    fontSize: font.size.xs,
    overflow: 'hidden',
  },
  strong: { color: colors.text.inverse, fontWeight: font.weight.bold },
});
