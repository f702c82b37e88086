import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { type GlyphName, Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';
import { useTranslate } from '@/i18n';

interface RoundButtonProps {
  icon: GlyphName;
  label: string;
  onPress: () => void;
  /** Of a button that is either on or off. */
  isOn?: boolean;
  style?: StyleProp<ViewStyle>;
}

const SIZE = 30;

/** A small button for the staff beside what the parents press. */
export function RoundButton({ icon, label, onPress, isOn, style }: RoundButtonProps) {
  const translate = useTranslate();
  return (
    <Pressable
      accessibilityLabel={translate(label)}
      accessibilityRole={isOn === undefined ? 'button' : 'switch'}
      aria-checked={isOn}
      hitSlop={(44 - SIZE) / 2}
      onPress={onPress}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Icon color="white" name={icon} size={24} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: colors.background.primaryBlue,
  },
  pressed: { opacity: 0.6 },
});
