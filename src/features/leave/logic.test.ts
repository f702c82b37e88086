import { BusLimit } from '@/common/constant/buses';
import { ByBusStatus, BusTag } from '@/core/records/leave';
import { buildSaveBody, createDraft, setDay } from './editor/leaveDraft';
import { computeBusList } from './editor/rides';
import { getDayRange } from './leaveTexts';
import { buildDayMarks } from './list/calendarDots';

test.each([
  ['2026-06-10T00:00:00', '2026-06-10T23:59:59', '06/10'],
  ['2026-06-10T00:00:00', '2026-06-11T00:00:00', '06/10~06/11'],
  ['2026-06-30T00:00:00', '2026-07-02T23:59:59', '06/30~07/02'],
])('from %s to %s: %s', (start, end, expected) => {
  expect(getDayRange(start, end)).toBe(expected);
});

test('a kid decides about the rides that its buses have now', () => {
  const stored = [
    {
      busId: 1,
      busName: '古い名前',
      byBusList: [
        { tag: BusTag.Go, isByBus: ByBusStatus.Take },
        { tag: BusTag.Leave, isByBus: ByBusStatus.NotTake },
      ],
    },
    { busId: 9, busName: '前のバス', byBusList: [{ tag: BusTag.Go, isByBus: ByBusStatus.Take }] },
  ];
  const buses = [
    { id: 1, name: 'うさぎバス', busLimit: BusLimit.Leave },
    { id: 2, name: 'ぞうバス', busLimit: BusLimit.GoAndLeave },
    { id: 3, name: '休みのバス', busLimit: 7 as BusLimit },
  ];
  expect(computeBusList(stored, buses)).toEqual([
    { busId: 1, busName: 'うさぎバス', byBusList: [{ tag: 2, isByBus: 0 }] },
    { busId: 2, busName: 'ぞうバス', byBusList: [{ tag: 1 }, { tag: 2 }] },
    { busId: 3, busName: '休みのバス', byBusList: [] },
  ]);
  expect(computeBusList(stored, [])).toEqual([]);
});

test('a day of the calendar bears the marks of both kinds', () => {
  const confirmedDates = ['2026-06-09', '2026-06-10'];
  const marks = buildDayMarks({ confirmedDates, unconfirmedDates: ['2026-06-10', '2026-06-11'] });
  expect(Object.fromEntries(marks)).toEqual({
    '2026-06-09': { isConfirmed: true },
    '2026-06-10': { isConfirmed: true, isUnconfirmed: true },
    '2026-06-11': { isUnconfirmed: true },
  });
});

test('the last day never lies before the first, and whole days are sent', () => {
  const day = (date: number) => new Date(2026, 5, date, 8, 30);
  let draft = createDraft(day(10));
  const choose = (chosen: Parameters<typeof setDay>[1]) => {
    draft = { ...draft, ...setDay(draft, chosen) };
    return [draft.startDate.getDate(), draft.endDate.getDate()];
  };
  expect(choose({ startDate: day(12) })).toEqual([12, 12]);
  expect(choose({ endDate: day(15) })).toEqual([12, 15]);
  expect(choose({ endDate: day(11) })).toEqual([12, 12]);
  expect(buildSaveBody(draft, { institutionId: 1, userName: '' })).toMatchObject({
    leaveStartDate: '2026-06-11T15:00:00.000Z',
    leaveEndDate: '2026-06-12T14:59:59.000Z',
  });
});
