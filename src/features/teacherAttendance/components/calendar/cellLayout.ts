import { type DayInfo, getDayRoom } from '@/components/calendar';

export const NUMBER_HEIGHT = 20;
const CHIP_HEIGHT = 16;

/** How many chips a day's cell has room for, and how many of the day's do not fit. */
export function getCellLayout(
  dayInfo: Pick<DayInfo, 'isCurrentCalendarMonth'>,
  layoutHeight: number,
  chipCount: number,
) {
  const { bodyHeight: dayBodyHeight, shownCount: maxShowCount } = getDayRoom(
    dayInfo,
    layoutHeight,
    { numberHeight: NUMBER_HEIGHT, entryHeight: CHIP_HEIGHT },
  );
  return { dayBodyHeight, maxShowCount, hiddenCount: Math.max(0, chipCount - maxShowCount) };
}
