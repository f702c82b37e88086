import { StyleSheet, View } from 'react-native';
import { Calendar, WeekWithMemo } from '@/components/calendar';
import { useTeacherShiftPreferenceContext } from '../../context';
import { CalendarDay, getMonthName, KnownMonthContext } from './CalendarDay';
import { PreferenceStatusBadge } from './PreferenceStatusBadge';

export function TeacherShiftPreferenceCalendar() {
  const { monthDate, dataMap, preferenceStatus, handleMonthChange, handlePressDay } =
    useTeacherShiftPreferenceContext();
  return (
    <View style={styles.place}>
      <KnownMonthContext value={preferenceStatus && getMonthName(monthDate)}>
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
      </KnownMonthContext>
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
