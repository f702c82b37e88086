import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getDateStrForUI } from '@/common/dates';
import { type DayProps, getNumberColor, HiddenCount } from '@/components/calendar';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import type { CalendarDaySlots, CalendarSlot } from '../../packDays';
import { CalendarDayItem } from './CalendarDayItem';
import { getCellLayout, NUMBER_HEIGHT } from './cellLayout';

const noSlots: CalendarSlot[] = [];

/** Memoised by hand, since a loop draws the days. */
export const DayWithMemo = memo(function Day({
  dayInfo,
  layoutHeight = 0,
  isSelected,
  handlePressDay,
  handleLongPressDay,
}: DayProps<CalendarDaySlots>) {
  const { date, dateText, data, disabled, isToday } = dayInfo;
  const slots = data?.data ?? noSlots;
  const { hiddenCount, shownSlots, ...size } = getCellLayout(dayInfo, layoutHeight, slots);
  return (
    <Pressable
      accessibilityLabel={describeDay(date, slots)}
      accessibilityRole="button"
      disabled={disabled}
      onLongPress={() => handleLongPressDay(date)}
      onPress={() => handlePressDay(date)}
      style={({ pressed }) => [styles.day, (isSelected || pressed) && styles.selected]}
    >
      {isToday && <View style={styles.today} />}
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        style={[styles.number, { color: getNumberColor(dayInfo) }]}
      >
        {dateText}
      </Text>
      <CalendarDayItem slots={shownSlots} {...size} />
      {hiddenCount > 0 && <HiddenCount count={hiddenCount} />}
    </Pressable>
  );
});
DayWithMemo.displayName = 'DayWithMemo';

function describeDay(date: Date, slots: CalendarSlot[]) {
  const names = slots.map((slot) => {
    if (slot.itemType === 'empty') return undefined;
    return slot.itemType === 'holiday' ? slot.name : slot.title;
  });
  return [getDateStrForUI(date), ...names.filter(Boolean)].join(' ');
}

const styles = StyleSheet.create({
  day: { flex: 1 },
  selected: { backgroundColor: 'rgba(204, 204, 204, 0.2)' },
  today: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: NUMBER_HEIGHT,
    backgroundColor: '#C9E3FF',
  },
  number: { fontSize: font.size.m, lineHeight: NUMBER_HEIGHT, textAlign: 'center' },
});
