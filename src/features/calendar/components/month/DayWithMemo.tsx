import { memo } from 'react';
import { DayCell, type DayProps, HiddenCount } from '@/components/calendar';
import type { CalendarDaySlots, CalendarSlot } from '../../packDays';
import { CalendarDayItem } from './CalendarDayItem';
import { getCellLayout, NUMBER_HEIGHT } from './cellLayout';

const noSlots: CalendarSlot[] = [];

/** Memoised by hand, since a loop draws the days. */
export const DayWithMemo = memo(function Day({
  dayInfo,
  layoutHeight = 0,
  ...props
}: DayProps<CalendarDaySlots>) {
  const slots = dayInfo.data?.data ?? noSlots;
  const { hiddenCount, shownSlots, ...size } = getCellLayout(dayInfo, layoutHeight, slots);
  return (
    <DayCell {...props} dayInfo={dayInfo} entries={slots.map(getName)} numberHeight={NUMBER_HEIGHT}>
      <CalendarDayItem slots={shownSlots} {...size} />
      {hiddenCount > 0 && <HiddenCount count={hiddenCount} />}
    </DayCell>
  );
});
DayWithMemo.displayName = 'DayWithMemo';

function getName(slot: CalendarSlot) {
  if (slot.itemType === 'empty') return undefined;
  return slot.itemType === 'holiday' ? slot.name : slot.title;
}
