import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getDateStrForUI } from '@/common/dates';
import { type DayProps, getNumberColor, HiddenCount } from '@/components/calendar';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { CalendarDayItem } from './CalendarDayItem';
import { getCellLayout, NUMBER_HEIGHT } from './cellLayout';
import type { CalendarChip } from './chips';

const noChips: CalendarChip[] = [];

/** Memoised by hand, since a loop draws the days. */
export const Day = memo(function Day({
  dayInfo,
  layoutHeight = 0,
  isSelected,
  handlePressDay,
  handleLongPressDay,
}: DayProps<CalendarChip[]>) {
  const { date, dateText, data: chips = noChips, disabled, isToday } = dayInfo;
  const { hiddenCount, ...size } = getCellLayout(dayInfo, layoutHeight, chips.length);
  return (
    <Pressable
      accessibilityLabel={[getDateStrForUI(date), ...chips.map(({ title }) => title)].join(' ')}
      accessibilityRole="button"
      disabled={disabled}
      onLongPress={() => handleLongPressDay(date)}
      onPress={() => handlePressDay(date)}
      style={({ pressed }) => [styles.day, (isSelected || pressed) && styles.selected]}
    >
      {isToday && <View style={styles.today} />}
      {hiddenCount > 0 && (
        <HiddenCount
          color={colors.line.blue}
          count={hiddenCount}
          size={20}
          textStyle={styles.hiddenCount}
        />
      )}
      <Text allowFontScaling={false} style={[styles.number, { color: getNumberColor(dayInfo) }]}>
        {dateText}
      </Text>
      {chips.slice(0, size.maxShowCount).map((chip, index) => (
        <CalendarDayItem key={index} chip={chip} {...size} />
      ))}
    </Pressable>
  );
});
Day.displayName = 'Day';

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
  // From the triangle's left, where its tip begins to be wide enough.
  hiddenCount: { right: 'auto', left: -12, paddingRight: 0, textAlign: 'left' },
  number: { fontSize: font.size.m, lineHeight: NUMBER_HEIGHT, textAlign: 'center' },
});
