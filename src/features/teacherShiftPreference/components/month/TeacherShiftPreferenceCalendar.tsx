import { StyleSheet, View } from 'react-native';
import { Calendar, WeekWithMemo } from '@/components/calendar';
import { useTeacherShiftPreferenceContext } from '../../context';
import { CalendarDay } from './CalendarDay';
import { PreferenceStatusBadge } from './PreferenceStatusBadge';

export function TeacherShiftPreferenceCalendar() {
  const { monthDate, dataMap, handleMonthChange, handlePressDay } =
    useTeacherShiftPreferenceContext();
  return (
    <View style={styles.place}>
      <Calendar
        containerStyle={styles.calendar}
        data={dataMap}
        headerStyle={styles.header}
        initDate={monthDate}
        mode="month"
        onMonthChange={handleMonthChange}
        // A day may be pressed as soon as its page is there.
        onMonthChangeThrottle={false}
        onPressDay={handlePressDay}
        renderDay={CalendarDay}
        renderWeek={WeekWithMemo}
      />
      <PreferenceStatusBadge />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, minHeight: 400 },
  calendar: { flex: 1 },
  // Leaves room for the badge beside the month.
  header: { justifyContent: 'space-between' },
});
