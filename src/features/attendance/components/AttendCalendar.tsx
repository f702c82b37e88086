import { StyleSheet } from 'react-native';
import { Calendar } from '@/components/calendar';

interface AttendCalendarProps {
  /** The day it starts with. */
  selectedDate: Date;
  onSelectedDate: (date: Date) => void;
  minDate: Date;
  maxDate: Date;
}

export const AttendCalendar = ({
  selectedDate,
  onSelectedDate,
  minDate,
  maxDate,
}: AttendCalendarProps) => (
  <Calendar
    containerStyle={styles.calendar}
    initDate={selectedDate}
    maxDate={maxDate}
    minDate={minDate}
    mode="month"
    onSelectedDateChange={onSelectedDate}
  />
);

const styles = StyleSheet.create({ calendar: { height: 300 } });
