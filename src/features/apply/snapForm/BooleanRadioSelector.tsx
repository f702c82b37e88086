import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/components/CheckBox';
import { i18nKeys } from '@/i18n';

interface BooleanRadioSelectorProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  yesLabel?: string;
  noLabel?: string;
  disabled?: boolean;
}

export const BooleanRadioSelector = ({
  value,
  onValueChange,
  yesLabel = i18nKeys.APPLY_MANAGEMENT_YES_RADIO_LABEL,
  noLabel = i18nKeys.APPLY_MANAGEMENT_NO_RADIO_LABEL,
  disabled,
}: BooleanRadioSelectorProps) => (
  <View accessibilityRole="radiogroup" style={styles.row}>
    {[
      { text: yesLabel, own: true },
      { text: noLabel, own: false },
    ].map(({ text, own }) => (
      <CheckBox
        key={text}
        checked={value === own}
        checkedIcon="zp-radio-button-on"
        disabled={disabled}
        onPress={() => onValueChange(own)}
        text={text}
        uncheckedIcon="zp-radio-button-off"
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 24 } });
