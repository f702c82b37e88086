import { type DayInfo, getDayRoom } from '@/components/calendar';
import { isBaseTypeFilter, isHolidayTypeFilter, type CalendarSlot } from '../../packDays';

export const NUMBER_HEIGHT = 18;
export const BAR_GAP = 2;
const SLOT_HEIGHT = 16;

const count = (slots: CalendarSlot[]) =>
  slots.filter((slot) => isHolidayTypeFilter(slot) || isBaseTypeFilter(slot)).length;

/** How many bars a day's cell has room for, and how many of the day's do not fit. */
export function getCellLayout(
  dayInfo: Pick<DayInfo, 'isCurrentCalendarMonth'>,
  layoutHeight: number,
  slots: CalendarSlot[],
) {
  const { bodyHeight, shownCount } = getDayRoom(dayInfo, layoutHeight, {
    numberHeight: NUMBER_HEIGHT,
    entryHeight: SLOT_HEIGHT,
  });
  const shownSlots = slots.slice(0, shownCount);
  return { bodyHeight, shownCount, shownSlots, hiddenCount: count(slots) - count(shownSlots) };
}
