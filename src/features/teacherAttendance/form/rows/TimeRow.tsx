import { dateFormat, timeToDate } from '@/common/dates';
import { MomentPicker } from './MomentPicker';
import { Row, type RowProps } from './Row';

interface TimePickerProps {
  /** Says what the time is. */
  label: string;
  /** "HH:mm", or nothing. */
  value: string;
  onValueChange: (time: string) => void;
  disabled?: boolean;
}

export const TimePicker = ({ value, onValueChange, label, disabled = false }: TimePickerProps) => (
  <MomentPicker
    disabled={disabled}
    getStart={() => timeToDate(value)}
    label={label}
    mode="time"
    onOk={(time) => onValueChange(dateFormat(time, 'HH:mm'))}
    text={value || '--:--'}
  />
);

export type TimeRowProps = Omit<RowProps, 'children' | 'isBelow'> & Omit<TimePickerProps, 'label'>;

export const TimeRow = ({ value, onValueChange, disabled, ...row }: TimeRowProps) => (
  <Row {...row}>
    <TimePicker
      disabled={disabled}
      label={row.label ?? ''}
      onValueChange={onValueChange}
      value={value}
    />
  </Row>
);
