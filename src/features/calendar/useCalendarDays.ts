import { useMemo } from 'react';
import { getDateStr } from '@/common/dates';
import { type Holiday, useHolidayQuery } from '@/components/calendar';
import { type SelectedCoc, useCocKidsQuery } from '@/components/selectors/ClassSelector';
import type { CocKid } from '@/core/records/classes';
import type { HolidayItem } from './eventDays';
import type { ShownMonth } from './months';
import { type CalendarDaySlots, packDays } from './packDays';
import { useCalendarData } from './queries';
import type { CalendarEvents } from './types';
import { useKeptDays } from './useKeptDays';

const toItems = (holidays: Holiday[]) =>
  holidays.map((holiday): HolidayItem => {
    return { ...holiday, id: holiday._id, itemType: 'holiday', date: getDateStr(holiday.day) };
  });
const toIds = (kids: CocKid[]) => kids.map(({ id }) => id);

const noHolidays: HolidayItem[] = [];
const noEvents: CalendarEvents = { events: [] };

/** Every day of a range with its holidays and events, arranged for the month's cells. */
const useProcCalendarData = (
  holidays: HolidayItem[],
  firstDay: Date,
  lastDay: Date,
  { events }: CalendarEvents,
): CalendarDaySlots[] =>
  // By hand: `useKeptDays` goes by the identity of the list.
  useMemo(
    () => packDays(holidays, firstDay, lastDay, events),
    [holidays, firstDay, lastDay, events],
  );

/** The holidays and the events of a class or club around a month. */
export function useCalendarDays(selected: SelectedCoc | undefined, shown: ShownMonth) {
  const { firstDay, lastDay } = shown;
  const { data: holidays = noHolidays } = useHolidayQuery({
    refetchOnReconnect: true,
    refetchOnWindowFocus: true,
    select: toItems,
  });
  const kids = useCocKidsQuery({ selectedCoc: selected, select: toIds });
  const query = selected && {
    type: selected.type,
    id: selected.id,
    startDate: firstDay.toISOString(),
    endDate: lastDay.toISOString(),
  };
  const canLoad = query !== undefined && !kids.isLoading && !kids.loadingError;
  const events = useCalendarData(query, kids.data, canLoad);
  const days = useProcCalendarData(holidays, firstDay, lastDay, events.data ?? noEvents);

  const isLoaded = events.data !== undefined;
  const byDate = useKeptDays(`${selected?.type}/${selected?.id}`, days, isLoaded);

  // Without the kids nobody knows which events concern them.
  const refresh = () => (canLoad ? events.refetch() : kids.reload());

  return {
    byDate,
    isLoaded,
    /** For the first time around this month. */
    isLoading: events.isLoading,
    /** Why there are no events. */
    error: kids.loadingError ?? (events.isLoadingError ? events.error : undefined),
    refresh,
  };
}
