import { StyleSheet, View } from 'react-native';
import { getDateStr } from '@/common/dates';
import {
  Calendar,
  CalendarDotStyles,
  classic,
  type DayInfo,
  generateDay,
} from '@/components/calendar';
import { useToday } from '@/core/hooks';
import { useDateRange, useInitDateByWorkYear } from '@/core/teacher';
import { DemoPage } from '../../components/DemoPage';

const start = new Date();
const weekMarks = new Map([[getDateStr(start), { date: start, dotColor: 'blue' }]]);
const monthMarks = new Map([[getDateStr(start), { date: start }]]);

const TUESDAY = 2;

const Day = generateDay({
  dotViewFn: ({ data }, isSelected) =>
    data &&
    ['red', 'purple'].map((backgroundColor) => (
      <View
        key={backgroundColor}
        style={[
          CalendarDotStyles.dot,
          isSelected && CalendarDotStyles.dotSelected,
          { backgroundColor },
        ]}
      />
    )),
  dayStyleFn: ({ date, eventColor }: DayInfo) =>
    date.getDay() === TUESDAY && eventColor ? { color: eventColor } : undefined,
});
const theme = { ...classic, Day };

export function Calendars() {
  const today = useToday();
  const { minDate, maxDate } = useDateRange(today);
  return (
    <DemoPage title="Calendars" isScrolling={false} isWide bodyStyle={styles.body}>
      <Calendar data={weekMarks} initDate={today} maxDate={maxDate} minDate={minDate} mode="week" />
      <Calendar data={monthMarks} initDate={useInitDateByWorkYear()} mode="month" theme={theme} />
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 0 },
});
