import { useAlert } from '@/components/alerts';
import { noCacheQueryKeys, queryKeys, useQuery, useQueryWithCache } from '@/core/query';
import { i18nKeys } from '@/i18n';
import { getCalendarEvents, getEventById } from './api';
import type { CalendarEventQuery, CalendarEvents } from './types';

/** The events of some months. The kids that they must concern are not part of what the cache goes by. */
export function useCalendarData(
  query: CalendarEventQuery | undefined,
  kidIds: number[],
  enabled: boolean,
) {
  return useQueryWithCache<CalendarEvents>(
    queryKeys.calendar.eventList.toKeyWithArgs(query),
    async () => query && { events: await getCalendarEvents(query, kidIds) },
    { enabled, refetchOnReconnect: true, refetchOnWindowFocus: true },
  );
}

export function useEventById(eventId: string) {
  const alert = useAlert();
  return useQuery(
    noCacheQueryKeys.calendar.eventDetail.toKeyWithArgs(eventId),
    () => getEventById(eventId),
    {
      onSuccess(event) {
        if (!event) alert({ message: i18nKeys.QK_DATA_NOT_EXIST });
      },
    },
  );
}
