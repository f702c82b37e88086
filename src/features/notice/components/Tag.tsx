import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface TagProps {
  /** A text key. */
  children?: string;
  /** Its ground; grey without one. */
  color?: string;
  /** White on a coloured ground, where no other one is given. */
  textColor?: string;
}

export const Tag = ({ children, color, textColor = colors.text.inverse }: TagProps) => (
  <Text
    style={[styles.tag, !!color && [styles.strong, { backgroundColor: color, color: textColor }]]}
  >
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
  strong: { fontWeight: font.weight.bold },
});
