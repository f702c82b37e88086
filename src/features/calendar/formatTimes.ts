import { dateFormat, isInvalidDate } from '@/common/dates';
import type { CalendarEvent } from './types';

/** Days off and extra school days always take the whole day. */
const wholeDayTypes = new Set<unknown>([1, 2]);

/** Empty for a time that is missing. */
export const formatTime = (time: string | null | undefined, pattern: string) =>
  !time || isInvalidDate(time) ? '' : dateFormat(time, pattern);

/** From when to when, with the times of day unless the event takes the whole day. */
export function formatRange(event: CalendarEvent, dayPattern: string) {
  const { startDate, endDate, isAllDay, type } = event;
  const pattern = isAllDay || wholeDayTypes.has(type) ? dayPattern : `${dayPattern} HH:mm`;
  return [startDate, endDate]
    .map((time) => formatTime(time, pattern))
    .filter(Boolean)
    .join(' ~ ');
}
