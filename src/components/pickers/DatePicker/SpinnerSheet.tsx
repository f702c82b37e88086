import { useHeld, useToday } from '@/core/hooks';
import { DateSpinner } from '@/platform/datePicker';
import { BottomIOSView } from './BottomIOSView';
import type { DatePickerProps } from './DatePicker';

/** What the spinner runs to when there are no bounds. */
const FIRST_DATE = new Date(0);
const YEARS_AHEAD = 30;

/** The wheels of iOS, which report each turn; only the button makes it a choice. */
export function SpinnerSheet({
  show,
  initValue,
  minimumDate = FIRST_DATE,
  maximumDate,
  mode,
  onOk,
  onCancel,
}: DatePickerProps) {
  const today = useToday();
  const [value, setValue] = useHeld(show, undefined, () => initValue);
  return (
    <BottomIOSView show={show} onOk={() => onOk(value)} onCancel={onCancel}>
      <DateSpinner
        height={150}
        locale={new Intl.DateTimeFormat().resolvedOptions().locale || 'ja-JP'}
        maximumDate={
          maximumDate ??
          new Date(today.getFullYear() + YEARS_AHEAD, today.getMonth(), today.getDate())
        }
        minimumDate={minimumDate}
        mode={mode}
        onChange={setValue}
        value={value}
      />
    </BottomIOSView>
  );
}
