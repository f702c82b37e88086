import type { DayInfo } from '@/components/calendar';
import { isBaseTypeFilter, isHolidayTypeFilter, type CalendarSlot } from '../../packDays';

export const NUMBER_HEIGHT = 18;
export const BAR_GAP = 2;
const WEEKS = 6;
const SLOT_HEIGHT = 16;
/** The rules above the six weeks; the one above the current week is thicker. */
const RULES = { page: 6, currentPage: 9 };

const count = (slots: CalendarSlot[]) =>
  slots.filter((slot) => isHolidayTypeFilter(slot) || isBaseTypeFilter(slot)).length;

/** How many bars a day's cell has room for, and how many of the day's do not fit. */
export function getCellLayout(
  { isCurrentCalendarMonth = false }: Pick<DayInfo, 'isCurrentCalendarMonth'>,
  layoutHeight: number,
  slots: CalendarSlot[],
) {
  const rules = isCurrentCalendarMonth ? RULES.currentPage : RULES.page;
  const bodyHeight = (layoutHeight - rules) / WEEKS - NUMBER_HEIGHT;
  const shownCount = Math.max(0, Math.floor(bodyHeight / SLOT_HEIGHT));
  const shownSlots = slots.slice(0, shownCount);
  return { bodyHeight, shownCount, shownSlots, hiddenCount: count(slots) - count(shownSlots) };
}
