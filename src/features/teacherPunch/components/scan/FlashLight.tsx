import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { teacherPunch } from '@/components/drawings/teacherPunch';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface FlashLightProps {
  isOn: boolean;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function FlashLight({ isOn, onPress, containerStyle }: FlashLightProps) {
  const Drawing = isOn ? teacherPunch.flashlight_on : teacherPunch.flashlight_off;
  return (
    <Pressable
      accessibilityRole="switch"
      aria-checked={isOn}
      onPress={onPress}
      style={({ pressed }) => [styles.light, containerStyle, pressed && styles.pressed]}
    >
      <Drawing height={60} width={60} />
      <Text style={styles.text}>{isOn ? i18nKeys.FLASHLIGHT_ON : i18nKeys.FLASHLIGHT_OFF}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  light: { alignItems: 'center', gap: 4 },
  pressed: { opacity: 0.6 },
  text: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    color: colors.text.inverse,
  },
});
