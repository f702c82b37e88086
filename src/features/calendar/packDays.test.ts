import type { HolidayItem } from './eventDays';
import { type CalendarSlot, packDays } from './packDays';
import type { CalendarEvent } from './types';

/** In June 2025, of which the 1st is a Sunday. */
const day = (date: number) => new Date(2025, 5, date);

function event(id: string, from: number, to = from, more: Partial<CalendarEvent> = {}) {
  return {
    _id: id,
    startDate: new Date(2025, 5, from, 0, 30).toISOString(),
    endDate: new Date(2025, 5, to, 23).toISOString(),
    ...more,
  };
}

function holiday(id: string, date: number): HolidayItem {
  const text = `2025-06-${String(date).padStart(2, '0')}`;
  return { _id: id, id, itemType: 'holiday', name: id, day: text, date: text };
}

/** "[A" where a bar begins, "A]3" where one of three days ends, "·" for a spacer. */
function draw(slot: CalendarSlot) {
  if (slot.itemType !== 'event') return slot.itemType === 'holiday' ? slot.id : '·';
  return `${slot.isMultiStart ? '[' : ''}${slot.id}${slot.isMultiEnd ? `]${slot.mergeDays}` : ''}`;
}

const createdAt = (createAt: string) => ({ creator: { createAt } });

test.each<[string, [number, number], CalendarEvent[], HolidayItem[], string]>([
  ['nothing', [2, 3], [], [], '|'],
  [
    'a gap stays where an event has ended',
    [2, 4],
    [event('B', 2, 4, createdAt('2')), event('A', 2, 3, createdAt('1'))],
    [],
    '[A [B|A]2 B|· B]3',
  ],
  [
    'a newcomer fills the gap',
    [2, 4],
    [event('A', 2, 3, createdAt('1')), event('B', 2, 4, createdAt('2')), event('C', 4)],
    [],
    '[A [B|A]2 B|C B]3',
  ],
  [
    'a bar keeps its place below a holiday that begins later',
    [2, 4],
    [event('A', 2, 4)],
    [holiday('H', 3)],
    '[A|A H|A]3',
  ],
  [
    'every week is arranged anew: holidays, then several days, then single ones',
    [7, 9],
    [event('D', 8), event('B', 7, 9), event('A', 6, 7)],
    [holiday('H', 8)],
    'A]2 [B]1|H [B D|· B]2',
  ],
  [
    'one start: the event written first, one without a date before both, else the order of the list',
    [2, 2],
    [
      event('D', 2, 2, createdAt('2')),
      event('C', 2, 2, createdAt('1')),
      event('A', 2),
      event('B', 2),
    ],
    [],
    'A B C D',
  ],
  [
    'an event that reaches far beyond the days asked for',
    [7, 8],
    [event('A', -9999, 999_999)],
    [],
    'A]7|[A',
  ],
  ['an event whose end lies before its start', [2, 3], [event('A', 3, 2)], [], '[A|A]2'],
  [
    'events without two dates are left out',
    [2, 2],
    [
      event('A', 2),
      { _id: 'B' },
      event('C', 2, 2, { endDate: 'soon' }),
      event('D', 2, 2, { startDate: null }),
    ],
    [],
    'A',
  ],
])('%s', (_, [first, last], events, holidays, expected) => {
  const days = packDays(holidays, day(first), day(last), events);
  expect(days.map(({ data }) => data.map(draw).join(' ')).join('|')).toBe(expected);
});
