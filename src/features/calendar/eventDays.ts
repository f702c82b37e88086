import { countDays, getDateStr, isInvalidDate } from '@/common/dates';
import type { Holiday } from '@/components/calendar';
import type { CalendarEvent } from './types';

export interface HolidayItem extends Holiday {
  id: string;
  itemType: 'holiday';
  /** The day, "yyyy-MM-dd". */
  date: string;
}

/** One day of an event. */
export interface EventDayItem extends CalendarEvent {
  id: string;
  itemType: 'event';
  date: string;
  formatStartDate: string;
  formatEndDate: string;
  sortDate1?: string | null;
  sortDate2?: string | null;
  isSingle?: boolean;
  isMulti?: boolean;
  /** The event is drawn as one bar for each week: whether the bar begins or ends on this day. */
  isMultiStart?: boolean;
  isMultiEnd?: boolean;
  /** On the last day of a bar, how many days long it is. */
  mergeDays?: number;
}

export interface Day {
  text: string;
  /** From 0, a Sunday. */
  weekday: number;
}

const SUNDAY = 0;
const SATURDAY = 6;

/** The days on which the event takes place, of those that are asked for. */
export function getEventDays(event: CalendarEvent, days: readonly Day[]): EventDayItem[] {
  const { _id: id, startDate, endDate, creator } = event;
  if (!startDate || !endDate || isInvalidDate(startDate) || isInvalidDate(endDate)) return [];

  const formatStartDate = getDateStr(startDate);
  const formatEndDate = getDateStr(endDate);
  const [first = '', last = ''] = [formatStartDate, formatEndDate].sort();
  const shared = {
    ...event,
    id,
    itemType: 'event' as const,
    formatStartDate,
    formatEndDate,
    sortDate1: startDate,
    sortDate2: creator?.createAt,
  };
  return days
    .filter(({ text }) => text >= first && text <= last)
    .map(({ text: date, weekday }) => {
      if (first === last) return { ...shared, date, isSingle: true };
      const isMultiEnd = date === last || weekday === SATURDAY;
      return {
        ...shared,
        date,
        isMulti: true,
        isMultiStart: date === first || weekday === SUNDAY,
        isMultiEnd,
        ...(isMultiEnd && { mergeDays: Math.min(countDays(first, date), weekday + 1) }),
      };
    });
}
