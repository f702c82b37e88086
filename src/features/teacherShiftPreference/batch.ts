import { fillDateRangeByDay, getFirstAndLastMonthDay } from '@/common/dates';
import type { HolidayMap } from '@/components/calendar';
import { WEEKS_AND_HOLIDAY, WeekdayAndHoliday } from './constants';
import type { PreferenceTimeEntry, ShiftPreferenceDay, ShiftPreferenceOption } from './types';

/** The block that holds the day of the week, or the holidays. */
export const findBlock = (blocks: readonly ShiftPreferenceOption[], id: number) =>
  blocks.find(({ days }) => days.includes(id));

/** "月・水・祝" */
export const describeDays = ({ days }: ShiftPreferenceOption): string =>
  WEEKS_AND_HOLIDAY.filter(({ id }) => days.includes(id))
    .map(({ nameAlias }) => nameAlias)
    .join('・');

/** Both are "HH:mm", which sort like the times. */
export const isTimeReversed = ({ startTime, endTime }: Partial<PreferenceTimeEntry>): boolean =>
  !!startTime && !!endTime && endTime < startTime;

export const isBlockComplete = (block: ShiftPreferenceOption): boolean =>
  block.days.length > 0 && !!(block.startTime || block.endTime) && !isTimeReversed(block);

interface Month {
  monthDate: Date;
  holidayMap: HolidayMap;
  preferenceDetailList: readonly ShiftPreferenceDay[];
  blocks: readonly ShiftPreferenceOption[];
}

/** The times that the blocks give to the days of a month; a day of leave keeps its leave. */
export function buildTimeEntries({
  monthDate,
  holidayMap,
  preferenceDetailList,
  blocks,
}: Month): PreferenceTimeEntry[] {
  const leaveDays = new Set(
    preferenceDetailList
      .filter((day) => day.preferenceLeave?.id || day.applyLeave?.leaveApplyId)
      .map(({ date }) => date),
  );
  const { firstDay, lastDay } = getFirstAndLastMonthDay(monthDate);
  return fillDateRangeByDay(firstDay, lastDay)
    .filter((date) => !leaveDays.has(date))
    .flatMap((date) => {
      const weekday = new Date(`${date}T00:00`).getDay();
      const block = findBlock(blocks, holidayMap.has(date) ? WeekdayAndHoliday.Holiday : weekday);
      const { startTime = '', endTime = '' } = block ?? {};
      return block ? [{ date, startTime, endTime }] : [];
    });
}
