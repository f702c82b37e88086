import { useMemo } from 'react';
import type { HolidayItem } from './eventDays';
import { type CalendarDaySlots, packDays } from './packDays';
import type { CalendarEvent, CalendarEvents } from './types';

const noEvents: CalendarEvent[] = [];

/** Every day of a range with its holidays and events, arranged for the month's cells. */
export const useProcCalendarData = (
  holidays: HolidayItem[],
  firstDay: Date,
  lastDay: Date,
  { events = noEvents }: Partial<CalendarEvents>,
): CalendarDaySlots[] =>
  // By hand: `useKeptDays` goes by the identity of the list.
  useMemo(
    () => packDays(holidays, firstDay, lastDay, events),
    [holidays, firstDay, lastDay, events],
  );
