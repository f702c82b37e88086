import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text, type TextProps } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface LinkRowProps extends Pick<TextProps, 'space'> {
  /** Text keys or texts. */
  label: string;
  text?: string;
  /** Without it, the row only tells what there is. */
  onPress?: () => void;
}

export const LinkRow = ({ label, text, space, onPress }: LinkRowProps) => (
  <Pressable
    accessibilityRole={onPress ? 'link' : undefined}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text prefix={label} space={space} style={[styles.text, onPress && styles.link]}>
      {text}
    </Text>
    {onPress && <Icon color={colors.icon.primary} name="zt-details" size={font.size.l} />}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colors.background.secondary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  text: { flex: 1, color: colors.text.third, lineHeight: font.size.m * 1.5 },
  link: { color: colors.text.link },
});
