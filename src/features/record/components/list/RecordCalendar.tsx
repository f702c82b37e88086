import type { Ref } from 'react';
import { Calendar, type CalendarProps, type CalendarRef } from '@/components/calendar';
import { useRecordGuide } from '../../useRecordGuide';

interface RecordCalendarProps extends Pick<CalendarProps, 'data' | 'initDate' | 'onMonthChange'> {
  ref?: Ref<CalendarRef>;
  onSelectedDate: (date: Date) => void;
  /** Brings it back into sight for the tour. */
  onGuide: () => void;
}

/** The month of the list, with a dot on every day that has a record. */
export function RecordCalendar({ onSelectedDate, onGuide, ...calendar }: RecordCalendarProps) {
  const { TourGuideZone } = useRecordGuide();
  return (
    <TourGuideZone id="calendar" moveIntoView={onGuide}>
      <Calendar {...calendar} mode="month" onSelectedDateChange={onSelectedDate} />
    </TourGuideZone>
  );
}
