import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

interface AddValueBtnProps {
  /** Whose entries it adds to. */
  itemName: string;
  onPress: () => void;
  hide: boolean;
}

export function AddValueBtn({ itemName, onPress, hide }: AddValueBtnProps) {
  const translate = useTranslate();
  if (hide) return null;
  return (
    <Pressable
      accessibilityLabel={`${itemName} ${translate(i18nKeys.QK_CREATE)}`}
      accessibilityRole="button"
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon color={colors.icon.primary} name="zp-add" size={16} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { margin: -4, padding: 4 },
  pressed: { opacity: 0.6 },
});
