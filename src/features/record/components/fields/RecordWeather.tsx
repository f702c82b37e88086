import { StyleSheet } from 'react-native';
import { FieldRow } from '@/components/Card';
import { Input } from '@/components/Input';
import { i18nKeys } from '@/i18n';

interface RecordWeatherProps {
  weather?: string | null;
  disabled?: boolean;
  /** Makes it a field. */
  onChangeWeather?: (weather: string) => void;
}

export const RecordWeather = ({ weather, disabled, onChangeWeather }: RecordWeatherProps) => (
  <FieldRow label={i18nKeys.CLASS_RECORD_WEATHER} value={weather}>
    {onChangeWeather && (
      <Input
        containerStyle={styles.field}
        disabled={disabled}
        inputStyle={styles.text}
        maxLength={10}
        onChangeText={onChangeWeather}
        placeholder={i18nKeys.CLASS_RECORD_WEATHER_REQUIRE}
        value={weather ?? ''}
      />
    )}
  </FieldRow>
);

const styles = StyleSheet.create({
  field: {
    flex: 1,
    height: 34,
    maxWidth: 240,
    marginVertical: -7,
    // The text ends where that of the other rows does.
    marginRight: -9,
    borderColor: 'transparent',
  },
  text: { paddingHorizontal: 8, textAlign: 'right' },
});
