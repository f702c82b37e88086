import { useState } from 'react';
import { shallowEqual } from '@/core/store';
import type { CalendarDaySlots } from './packDays';

/** The days by their dates, "yyyy-MM-dd". */
export type DayMap = ReadonlyMap<string, CalendarDaySlots>;

const none: DayMap = new Map();

/** A day that has not changed stays the same record, and need not be drawn again. */
const toEntries = (days: CalendarDaySlots[], known: DayMap) =>
  days.map((day) => {
    const former = known.get(day.date);
    const isSame =
      former?.data.length === day.data.length &&
      day.data.every((slot, index) => shallowEqual(slot, former.data[index]));
    return [day.date, isSame ? former : day] as const;
  });

/**
 * Adds the days around the month on show to those that were shown before, so that these keep their
 * events while others load, and a way back shows no empty month. Another owner begins anew.
 */
export function useKeptDays(owner: string, days: CalendarDaySlots[], isLoaded: boolean): DayMap {
  const [kept, setKept] = useState({ owner, days, isLoaded: false, byDate: none });
  if (kept.owner !== owner || (isLoaded && (kept.days !== days || !kept.isLoaded))) {
    const known = kept.owner === owner ? kept.byDate : none;
    const byDate = isLoaded ? new Map([...known, ...toEntries(days, known)]) : known;
    setKept({ owner, days, isLoaded, byDate });
  }
  return isLoaded ? kept.byDate : new Map([...toEntries(days, none), ...kept.byDate]);
}
