import { getDateWeekInfo } from '@/core/records/staffApplications';
import { useTranslate } from '@/i18n';
import { MomentPicker } from './MomentPicker';
import { Row, type RowProps } from './Row';

export interface DateRowProps extends Omit<RowProps, 'children' | 'isBelow'> {
  value?: Date;
  minDate?: Date;
  maxDate?: Date;
  onValueChange: (day: Date) => void;
  disabled?: boolean;
}

export function DateRow({
  value,
  minDate,
  maxDate,
  onValueChange,
  disabled = false,
  ...row
}: DateRowProps) {
  const translate = useTranslate();
  const { date, week } = value ? getDateWeekInfo(value) : { date: '--/--/--', week: '' };
  return (
    <Row {...row}>
      <MomentPicker
        disabled={disabled}
        getStart={() => value ?? new Date()}
        label={row.label ?? ''}
        maximumDate={maxDate}
        minimumDate={minDate}
        mode="date"
        onOk={onValueChange}
        text={`${date} ${translate(week)}`.trim()}
      />
    </Row>
  );
}
