import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { colors, font } from '@/components/tokens';

interface StepButtonProps {
  direction: 'prev' | 'next';
  /** Where it leads. */
  label: string;
  onPress: () => void;
  isShown?: boolean;
  disabled?: boolean;
  color?: string;
  size: Pick<ViewStyle, 'width' | 'height'>;
}

/** Turns one page; its room stays when there is no page on that side. */
export function StepButton({
  direction,
  label,
  onPress,
  isShown = true,
  disabled = false,
  color = colors.background.calendarBar,
  size,
}: StepButtonProps) {
  if (!isShown) return <View style={size} />;
  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        size,
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      <Icon
        color={color}
        name="zt-back"
        size={font.size.xl}
        // The font's arrow to the right belongs to list rows, and is too bold to make a pair with it.
        style={direction === 'next' && styles.mirrored}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.4 },
  disabled: { opacity: 0.3 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
