import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { DayCell, type DayProps, HiddenCount } from '@/components/calendar';
import { colors } from '@/components/tokens';
import { CalendarDayItem } from './CalendarDayItem';
import { getCellLayout, NUMBER_HEIGHT } from './cellLayout';
import type { CalendarChip } from './chips';

const noChips: CalendarChip[] = [];

/** Memoised by hand, since a loop draws the days. */
export const Day = memo(function Day(props: DayProps<CalendarChip[]>) {
  const { dayInfo, layoutHeight = 0 } = props;
  const { data: chips = noChips } = dayInfo;
  const { hiddenCount, ...size } = getCellLayout(dayInfo, layoutHeight, chips.length);
  return (
    <DayCell {...props} entries={chips.map(({ title }) => title)} numberHeight={NUMBER_HEIGHT}>
      {hiddenCount > 0 && (
        <HiddenCount
          color={colors.line.blue}
          count={hiddenCount}
          size={20}
          textStyle={styles.hiddenCount}
        />
      )}
      {chips.slice(0, size.maxShowCount).map((chip, index) => (
        <CalendarDayItem key={index} chip={chip} {...size} />
      ))}
    </DayCell>
  );
});
Day.displayName = 'Day';

const styles = StyleSheet.create({
  // From the triangle's left, where its tip begins to be wide enough.
  hiddenCount: { right: 'auto', left: -12, paddingRight: 0, textAlign: 'left' },
});
