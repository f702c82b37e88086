import type { DayInfo } from './types';

/** The colour of a day's number: the institution's for days off, grey beside the month. */
export function getNumberColor(day: DayInfo): string {
  const special =
    (day.isHoliday && day.eventColor) ||
    (day.isSaturday && day.enrollColor) ||
    (day.isSunday && day.weekendColor);
  return special || (day.isCurrentMonth ? 'black' : '#ccc');
}
