import { StyleSheet, View } from 'react-native';
import { Picker } from '@/components/pickers/Picker';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface TimeFieldProps {
  label: string;
  /** "HH:mm", or empty without a time. */
  time: string;
  onChange: (time: string) => void;
}

const toOptions = (count: number) =>
  Array.from({ length: count }, (_, number) => {
    const value = String(number).padStart(2, '0');
    return { value, label: value };
  });
const hours = [{ value: '', label: '' }, ...toOptions(24)];
const minutes = toOptions(60);

export function TimeField({ label, time, onChange }: TimeFieldProps) {
  const [hour = '', minute = ''] = time.split(':');
  function changeHour(next = '') {
    // The picker also confirms what has been there, whose minute is right.
    if (next !== hour) onChange(next && `${next}:00`);
  }
  return (
    <View style={styles.field}>
      <Text numberOfLines={1} style={styles.label} suffix="：">
        {label}
      </Text>
      <Picker
        containerStyle={styles.picker}
        onOk={changeHour}
        options={hours}
        selectedValue={hour}
      />
      <Text>:</Text>
      <Picker
        containerStyle={styles.picker}
        enabled={hour !== ''}
        onOk={(next = '') => onChange(`${hour}:${next}`)}
        options={minutes}
        selectedValue={minute}
        showIcon
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flex: 1, fontSize: font.size.m },
  picker: {
    width: 64,
    height: 40,
    paddingRight: 6,
    borderWidth: 1,
    borderColor: colors.line.primary,
    borderRadius: 8,
  },
});
