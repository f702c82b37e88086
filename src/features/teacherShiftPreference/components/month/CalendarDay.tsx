import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getDateStrForUI } from '@/common/dates';
import { type DayInfo, type DayProps, getNumberColor } from '@/components/calendar';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { PreferenceCalendarItem } from '../../calendarItems';
import { CalendarDayItem, TimeBox } from './CalendarDayItem';

const noItems: PreferenceCalendarItem[] = [];

const isWorkday = ({ isSunday, isSaturday, isHoliday, isEnrollDay }: DayInfo) =>
  !isSunday && !isHoliday && (!isSaturday || isEnrollDay);

function describe(item: PreferenceCalendarItem) {
  return item.type === 'time' ? `${item.startTime ?? ''} ~ ${item.endTime ?? ''}` : item.title;
}

/** Memoised by hand, since a loop draws the days. */
export const CalendarDay = memo(function CalendarDay({
  dayInfo,
  isSelected,
  handlePressDay,
}: DayProps<PreferenceCalendarItem[]>) {
  const { date, dateText, isToday, isCurrentMonth, data: items = noItems } = dayInfo;
  const isWished = items.some(({ type }) => type !== 'holiday');
  const hasHoliday = items.some(({ type }) => type === 'holiday');
  return (
    <Pressable
      accessibilityLabel={[getDateStrForUI(date), ...items.map(describe)].join(' ')}
      accessibilityRole="button"
      onPress={() => handlePressDay(date)}
      style={({ pressed }) => [styles.day, (isSelected || pressed) && styles.selected]}
    >
      <View style={[styles.number, isToday && styles.today]}>
        <Text style={[styles.numberText, { color: getNumberColor(dayInfo) }]}>{dateText}</Text>
      </View>
      {items.map((item) =>
        item.type === 'time' ? (
          <TimeBox key={item.type} isLow={hasHoliday} {...item} />
        ) : (
          <CalendarDayItem key={item.type} item={item} />
        ),
      )}
      {isCurrentMonth && !isWished && isWorkday(dayInfo) && (
        <View style={styles.none}>
          <Text style={styles.noneText}>{i18nKeys.TEACHER_PREFERENCE_NONE_PART_1}</Text>
          <Text style={styles.noneText}>{i18nKeys.TEACHER_PREFERENCE_NONE_PART_2}</Text>
        </View>
      )}
    </Pressable>
  );
});
CalendarDay.displayName = 'CalendarDay';

const styles = StyleSheet.create({
  day: { flex: 1, minWidth: 0 },
  selected: { backgroundColor: 'rgba(204, 204, 204, 0.2)' },
  number: { height: '25%', justifyContent: 'center' },
  today: { backgroundColor: '#C9E3FF' },
  numberText: { fontSize: font.size.s, textAlign: 'center' },
  none: {
    flex: 1,
    justifyContent: 'center',
    margin: 1,
    borderRadius: 4,
    backgroundColor: '#F9F9F9',
  },
  noneText: { color: '#ccc', fontSize: font.size.xxs, textAlign: 'center' },
});
