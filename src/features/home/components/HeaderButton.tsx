import { Pressable, StyleSheet } from 'react-native';
import type { Drawing } from '@/components/drawings';

interface HeaderButtonProps {
  Picture: Drawing;
  label: string;
  onPress: () => void;
}

export const HeaderButton = ({ Picture, label, onPress }: HeaderButtonProps) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole="button"
    hitSlop={{ top: 2, bottom: 2 }}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Picture width={22} height={22} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 34, height: 40, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
