import { buildUri, demand, FetchClient } from '@/core/http';
import type { CalendarEvent, CalendarEventQuery } from './types';

export async function getCalendarEvents(
  query: CalendarEventQuery,
  kidIdList: number[],
): Promise<CalendarEvent[]> {
  const reply = await FetchClient.post<{ eventList?: CalendarEvent[] } | null>(
    buildUri('communication', 'event4Calendar'),
    { kidIdList },
    { params: { query: JSON.stringify(query) } },
  );
  const events = reply.data?.eventList;
  // A month without its list would look like a month without events.
  demand(Array.isArray(events));
  return events;
}

export async function getEventById(eventId: string): Promise<CalendarEvent | null | undefined> {
  const reply = await FetchClient.get<{ event?: CalendarEvent | null }>(
    buildUri('communication', 'event', eventId),
  );
  return reply.data.event;
}
