import { groupBy } from '@/common/collections';
import { countDays, getDateStr } from '@/common/dates';
import { type Day, type EventDayItem, getEventDays, type HolidayItem } from './eventDays';
import type { CalendarEvent } from './types';

/** What stands at one height of a day's cell; a spacer keeps the bars below it in their places. */
export type CalendarSlot = HolidayItem | EventDayItem | { itemType: 'empty' };

export interface CalendarDaySlots {
  /** "yyyy-MM-dd" */
  date: string;
  data: CalendarSlot[];
}

const spacer: CalendarSlot = { itemType: 'empty' };

export const isHolidayTypeFilter = (slot: CalendarSlot): slot is HolidayItem =>
  slot.itemType === 'holiday';
/** Neither a spacer nor a holiday. */
export const isBaseTypeFilter = (slot: CalendarSlot): slot is EventDayItem =>
  slot.itemType === 'event';

/** What is missing comes first. */
const compareTexts = (a?: string | null, b?: string | null) =>
  a && b ? a.localeCompare(b) : Number(Boolean(a)) - Number(Boolean(b));

/** The earlier event first, then the one that was written earlier. */
const sortByDate = (a: EventDayItem, b: EventDayItem) =>
  compareTexts(a.sortDate1, b.sortDate1) || compareTexts(a.sortDate2, b.sortDate2);

const isSame = (slot: CalendarSlot, other: CalendarSlot) =>
  slot.itemType !== 'empty' &&
  slot.itemType === other.itemType &&
  'id' in other &&
  slot.id === other.id;

/** Gives each item the place that it had on the day before; the others fill the gaps. */
function packDay(items: CalendarSlot[], dayBefore: CalendarSlot[]): CalendarSlot[] {
  const places = items.map((item) => dayBefore.findIndex((slot) => isSame(slot, item)));
  const waiting = items.filter((_, index) => places[index] === -1);
  const count = Math.max(items.length, ...places.map((place) => place + 1));
  return Array.from(
    { length: count },
    (_, place) => items[places.indexOf(place)] ?? waiting.shift() ?? spacer,
  );
}

function listDays(firstDay: Date, lastDay: Date): Day[] {
  return Array.from({ length: countDays(firstDay, lastDay) }, (_, index) => {
    const day = new Date(firstDay.getFullYear(), firstDay.getMonth(), firstDay.getDate() + index);
    return { text: getDateStr(day), weekday: day.getDay() };
  });
}

/**
 * Arranges holidays and events so that an event of several days has the same place on each day of a
 * week, and its bars join.
 */
export function packDays(
  holidays: HolidayItem[],
  firstDay: Date,
  lastDay: Date,
  events: CalendarEvent[],
): CalendarDaySlots[] {
  const days = listDays(firstDay, lastDay);
  const holidaysByDay = groupBy(holidays, 'date');
  const eventsByDay = groupBy(
    events.flatMap((event) => getEventDays(event, days)),
    'date',
  );

  let dayBefore: CalendarSlot[] = [];
  return days.map(({ text: date, weekday }) => {
    const dayEvents = eventsByDay[date]?.toSorted(sortByDate) ?? [];
    const items = [
      ...(holidaysByDay[date] ?? []),
      ...dayEvents.filter(({ isMulti }) => isMulti),
      ...dayEvents.filter(({ isMulti }) => !isMulti),
    ];
    if (items.length === 0) return { date, data: [] };
    dayBefore = packDay(items, weekday === 0 ? [] : dayBefore);
    return { date, data: dayBefore };
  });
}
