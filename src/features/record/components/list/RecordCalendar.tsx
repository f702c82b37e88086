import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Calendar, type CalendarProps, type CalendarRef } from '@/components/calendar';
import { useRecordGuide } from '../../useRecordGuide';

interface RecordCalendarProps extends Pick<CalendarProps, 'data' | 'initDate' | 'onMonthChange'> {
  ref?: Ref<CalendarRef>;
  onSelectedDate: (date: Date) => void;
  /** Brings it back into sight for the tour. */
  onGuide: () => void;
  /** Given where it stands beside the list. */
  width?: number;
}

/** The month of the list, with a dot on every day that has a record. */
export function RecordCalendar({
  onSelectedDate,
  onGuide,
  width,
  ...calendar
}: RecordCalendarProps) {
  const { TourGuideZone } = useRecordGuide();
  return (
    <TourGuideZone id="calendar" moveIntoView={onGuide}>
      <View style={width === undefined ? styles.above : styles.beside}>
        <Calendar {...calendar} mode="month" onSelectedDateChange={onSelectedDate} width={width} />
      </View>
    </TourGuideZone>
  );
}

const styles = StyleSheet.create({
  above: { marginBottom: 16 },
  beside: { borderRadius: 10, overflow: 'hidden' },
});
