import { StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

interface EyeButtonProps {
  color: string;
  isHidden: boolean;
  onChange: (isHidden: boolean) => void;
}

export function EyeButton({ color, isHidden, onChange }: EyeButtonProps) {
  const translate = useTranslate();
  return (
    <Icon
      accessibilityLabel={translate(
        isHidden ? i18nKeys.QK_SHOW_PASSWORD : i18nKeys.QK_HIDE_PASSWORD,
      )}
      color={color}
      name={isHidden ? 'zp-eye-off' : 'zp-eye'}
      onPress={() => onChange(!isHidden)}
      size={font.size.xxl}
      style={styles.eye}
    />
  );
}

const styles = StyleSheet.create({ eye: { paddingRight: 10 } });
