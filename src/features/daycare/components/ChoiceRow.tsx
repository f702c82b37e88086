import { StyleSheet } from 'react-native';
import { Picker } from '@/components/pickers/Picker';
import type { PickerOption } from '@/components/pickers/types';
import { RowWrapper } from './RowWrapper';

interface ChoiceRowProps<Value extends number> {
  /** A text key. */
  label: string;
  options: PickerOption<Value>[];
  value?: Value;
  onChange: (value: Value) => void;
}

/** A row with one value out of a few. */
export const ChoiceRow = <Value extends number>({
  label,
  options,
  value,
  onChange,
}: ChoiceRowProps<Value>) => (
  <RowWrapper label={label} labelStyle={styles.label}>
    <Picker
      containerStyle={styles.picker}
      labelStyle={styles.value}
      onOk={(chosen) => {
        if (chosen !== undefined) onChange(chosen);
      }}
      options={options}
      selectedValue={value}
    />
  </RowWrapper>
);

const styles = StyleSheet.create({
  // Wraps before it sends the choice to a line of its own.
  label: { flex: 1 },
  picker: { width: 160 },
  value: { textAlign: 'right' },
});
