import DateTimePicker from '@react-native-community/datetimepicker';
import type { DateSpinnerProps } from './types';

/** The wheels of iOS. */
export function DateSpinner({ onChange, height, ...props }: DateSpinnerProps) {
  return (
    <DateTimePicker
      {...props}
      display="spinner"
      onValueChange={(_, value) => onChange(value)}
      style={{ height }}
    />
  );
}
