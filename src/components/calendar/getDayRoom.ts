import { ruleHeight } from './sizes';
import type { DayInfo } from './types';

const WEEKS = 6;

/** The room for entries below the number of a day, in a month of ruled weeks. */
export function getDayRoom(
  { isCurrentCalendarMonth }: Pick<DayInfo, 'isCurrentCalendarMonth'>,
  layoutHeight: number,
  { numberHeight, entryHeight }: { numberHeight: number; entryHeight: number },
) {
  const { usual, current } = ruleHeight;
  const rules = usual * (WEEKS - 1) + (isCurrentCalendarMonth ? current : usual);
  const bodyHeight = (layoutHeight - rules) / WEEKS - numberHeight;
  return { bodyHeight, shownCount: Math.max(0, Math.floor(bodyHeight / entryHeight)) };
}
