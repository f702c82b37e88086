import { StyleSheet, View } from 'react-native';
import {
  CalendarDotStyles,
  type CalendarMarkMap,
  classic,
  type DayInfo,
  generateDay,
} from '@/components/calendar';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { leaveFlagColor } from '../leaveTexts';

export interface LeaveMark {
  isConfirmed?: true;
  isUnconfirmed?: true;
}

interface LeaveDays {
  confirmedDates: readonly string[];
  unconfirmedDates: readonly string[];
}

const noDays: LeaveDays = { confirmedDates: [], unconfirmedDates: [] };

export function buildDayMarks({ confirmedDates, unconfirmedDates } = noDays): CalendarMarkMap {
  const marks = new Map<string, LeaveMark>();
  for (const day of confirmedDates) marks.set(day, { isConfirmed: true });
  for (const day of unconfirmedDates) marks.set(day, { ...marks.get(day), isUnconfirmed: true });
  return marks;
}

/** Draws the marks of a day with leave contacts: red for those that wait, green for the others. */
export const buildCalendarDayDotFunc = () =>
  function renderMonthDayDot({ data }: DayInfo<LeaveMark>, isSelected: boolean) {
    const flags = [
      data?.isUnconfirmed && leaveFlagColor.unconfirmed,
      data?.isConfirmed && leaveFlagColor.confirmed,
    ].filter((flag) => flag !== undefined);
    return flags.map(({ name, color }) => (
      <View
        key={name}
        style={[
          CalendarDotStyles.dot,
          { backgroundColor: color },
          isSelected && CalendarDotStyles.dotSelected,
        ]}
      />
    ));
  };

export const leaveTheme = {
  ...classic,
  Day: generateDay({ dotViewFn: buildCalendarDayDotFunc() }),
};

/** What the marks of the calendar mean. */
export const CalendarTips = () => (
  <View style={styles.legend}>
    {Object.values(leaveFlagColor).map(({ name, color }) => (
      <View key={name} style={styles.entry}>
        <View style={[styles.legendDot, { backgroundColor: color }]} />
        <Text style={styles.name}>{name}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 8,
    backgroundColor: colors.background.primary,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  legendDot: { width: 8, height: 8, borderRadius: 4 },
  name: { color: colors.text.secondary, fontSize: font.size.s },
});
