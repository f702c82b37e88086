import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface ToggleBtnProps {
  value: boolean;
  onToggle: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** Opens what the parents wrote; that has a close button of its own. */
export const ToggleBtn = ({ value, onToggle, style }: ToggleBtnProps) =>
  value ? null : (
    <Pressable
      accessibilityRole="button"
      hitSlop={5}
      onPress={() => onToggle(true)}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Text style={styles.text}>{i18nKeys.CONTACT_BOOK_TARGET_OPEN_REF_PARENT}</Text>
    </Pressable>
  );

const styles = StyleSheet.create({
  button: { paddingVertical: 8 },
  pressed: { opacity: 0.6 },
  text: { color: colors.text.link, textDecorationLine: 'underline' },
});
