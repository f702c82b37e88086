import { useState } from 'react';
import type { CalendarDaySlots } from './packDays';

/** The days by their dates, "yyyy-MM-dd". */
export type DayMap = ReadonlyMap<string, CalendarDaySlots>;

const none: DayMap = new Map();

const toEntries = (days: CalendarDaySlots[]) => days.map((day) => [day.date, day] as const);

/**
 * Adds the days around the month on show to those that were shown before, so that these keep their
 * events while others load, and a way back shows no empty month. Another owner begins anew.
 */
export function useKeptDays(owner: string, days: CalendarDaySlots[], isLoaded: boolean): DayMap {
  const [kept, setKept] = useState({ owner, days, isLoaded: false, byDate: none });
  if (kept.owner !== owner || (isLoaded && (kept.days !== days || !kept.isLoaded))) {
    const known = kept.owner === owner ? kept.byDate : none;
    const byDate = isLoaded ? new Map([...known, ...toEntries(days)]) : known;
    setKept({ owner, days, isLoaded, byDate });
  }
  return isLoaded ? kept.byDate : new Map([...toEntries(days), ...kept.byDate]);
}
