import { StyleSheet, View } from 'react-native';
import { getDateStart, toLocal } from '@/common/dates';
import { useHolidayMapQuery } from '@/components/calendar';
import { DateIcon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { getDisplayDateWithWeek } from '@/core/texts';
import { CALENDAR_COLOR } from '@/features/calendar';
import type { AttendanceListRow } from '../../useEntries';

/** The heading of a day, above its first card. */
export function Cap({
  day,
  isFirstItemOfGroup,
}: Pick<AttendanceListRow, 'day' | 'isFirstItemOfGroup'>) {
  const { data: holidays } = useHolidayMapQuery();
  if (!isFirstItemOfGroup) return null;
  const date = getDateStart(toLocal(day));
  return (
    <View style={styles.line}>
      <DateIcon color={colors.text.third} inputDate={date} size={28} />
      <Text style={styles.date}>{getDisplayDateWithWeek(date)}</Text>
      <Text numberOfLines={1} style={styles.holiday}>
        {holidays?.get(day)?.name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', marginTop: 10 },
  date: { marginLeft: 5, color: colors.text.third },
  holiday: { flex: 1, color: CALENDAR_COLOR.holiday.fore, textAlign: 'right' },
});
