import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { i18nKeys, useTranslate } from '@/i18n';
import type { KidTheme } from './types';

interface TransferOutSwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  label?: string;
  disabled?: boolean;
  theme: KidTheme;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Brings up the kids who have left during the work year. */
export function TransferOutSwitch({
  value,
  onValueChange,
  label = i18nKeys.SELECTOR_KID_IS_SHOW_TRANSFEROUT,
  disabled,
  theme: { backgroundColor, borderColor, labelColor },
  containerStyle,
}: TransferOutSwitchProps) {
  const translate = useTranslate();
  return (
    <View style={[styles.row, { backgroundColor, borderColor }, containerStyle]}>
      <Text style={{ color: labelColor }}>{label}</Text>
      <Switch
        accessibilityLabel={translate(label)}
        disabled={disabled}
        onValueChange={onValueChange}
        value={value}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 10,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
  },
});
