import { Pressable } from 'react-native';
import { Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

export function CloseGlyph({ onClose }: { onClose: () => void }) {
  const translate = useTranslate();
  return (
    <Pressable
      accessibilityLabel={translate(i18nKeys.QK_CLOSE)}
      accessibilityRole="button"
      hitSlop={10}
      onPress={onClose}
      style={({ pressed }) => pressed && { opacity: 0.6 }}
    >
      <Icon color={colors.icon.primary} name="refuse" size={24} />
    </Pressable>
  );
}
