import { demand, service } from '@/core/http';
import type { CalendarEvent, CalendarEventQuery } from './types';

const communication = service('communication');

export async function getCalendarEvents(
  query: CalendarEventQuery,
  kidIdList: number[],
): Promise<CalendarEvent[]> {
  const reply = await communication.reply.post<{ eventList?: CalendarEvent[] } | null>(
    'event4Calendar',
    { kidIdList },
    { params: { query: JSON.stringify(query) } },
  );
  // A month without its list would look like a month without events.
  demand(Array.isArray(reply?.eventList));
  return reply.eventList;
}

export async function getEventById(eventId: string): Promise<CalendarEvent | null | undefined> {
  const path = `event/${encodeURIComponent(eventId)}`;
  return (await communication.reply.get<{ event?: CalendarEvent | null }>(path)).event;
}
