import type { DayInfo } from '@/components/calendar';

export const NUMBER_HEIGHT = 20;
const CHIP_HEIGHT = 16;
const WEEKS = 6;
/** The rules above the six weeks; the one above the current week is thicker. */
const RULES = { page: 6, currentPage: 9 };

/** How many chips a day's cell has room for, and how many of the day's do not fit. */
export function getCellLayout(
  { isCurrentCalendarMonth }: Pick<DayInfo, 'isCurrentCalendarMonth'>,
  layoutHeight: number,
  chipCount: number,
) {
  const rules = isCurrentCalendarMonth ? RULES.currentPage : RULES.page;
  const dayBodyHeight = (layoutHeight - rules) / WEEKS - NUMBER_HEIGHT;
  const maxShowCount = Math.max(0, Math.floor(dayBodyHeight / CHIP_HEIGHT));
  return { dayBodyHeight, maxShowCount, hiddenCount: Math.max(0, chipCount - maxShowCount) };
}
