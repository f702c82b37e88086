import { StyleSheet } from 'react-native';
import { Calendar } from '@/components/calendar';

interface AttendCalendarProps {
  /** The day it starts with. */
  selectedDate: Date;
  onSelectedDate: (date: Date) => void;
  minDate: Date;
  maxDate: Date;
  /** Given where it stands beside the list. */
  width?: number;
}

export const AttendCalendar = ({
  selectedDate,
  onSelectedDate,
  minDate,
  maxDate,
  width,
}: AttendCalendarProps) => (
  <Calendar
    containerStyle={width === undefined ? styles.above : styles.beside}
    initDate={selectedDate}
    maxDate={maxDate}
    minDate={minDate}
    mode="month"
    onSelectedDateChange={onSelectedDate}
    width={width}
  />
);

const styles = StyleSheet.create({
  above: { marginBottom: 16 },
  beside: { borderRadius: 10, overflow: 'hidden' },
});
