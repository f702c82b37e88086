import { replaceEqualDeep } from '@tanstack/react-query';
import { useTellMissing } from '@/components/alerts';
import {
  noCacheQueryKeys,
  queryClient,
  queryKeys,
  useQuery,
  useQueryWithCache,
} from '@/core/query';
import { getCalendarEvents, getEventById } from './api';
import type { CalendarEventQuery, CalendarEvents } from './types';

/**
 * The months around two neighbours have most events in common. One record for each event lets the days
 * that have not changed stay as they are drawn.
 */
function share({ events }: CalendarEvents): CalendarEvents {
  const known = new Map(
    queryClient
      .getQueriesData<CalendarEvents>({ queryKey: queryKeys.calendar.eventList.toKey() })
      .flatMap(([, data]) => data?.events ?? [])
      .map((event) => [event._id, event]),
  );
  return { events: events.map((event) => replaceEqualDeep(known.get(event._id), event)) };
}

/** The events of some months. The kids that they must concern are not part of what the cache goes by. */
export function useCalendarData(
  query: CalendarEventQuery | undefined,
  kidIds: number[],
  enabled: boolean,
) {
  return useQueryWithCache<CalendarEvents>(
    queryKeys.calendar.eventList.toKeyWithArgs(query),
    async () => query && share({ events: await getCalendarEvents(query, kidIds) }),
    { enabled, refetchOnReconnect: true, refetchOnWindowFocus: true },
  );
}

export const useEventById = (eventId: string) =>
  useQuery(
    noCacheQueryKeys.calendar.eventDetail.toKeyWithArgs(eventId),
    () => getEventById(eventId),
    { onSuccess: useTellMissing() },
  );
