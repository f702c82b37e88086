import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface HeaderRightProps {
  text?: string;
  onPress: () => void;
}

export const HeaderRight = ({ text = 'OK', onPress }: HeaderRightProps) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={4}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  // Ends where the other buttons of headers end.
  button: { marginRight: -5, padding: 10 },
  pressed: { opacity: 0.6 },
  text: { color: colors.text.inverse, fontSize: font.size.xl, fontWeight: font.weight.bold },
});
