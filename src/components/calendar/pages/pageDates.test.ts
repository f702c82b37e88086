import { getDateStr } from '@/common/dates';
import type { CalendarPage } from '../types';
import { createMonthKeeper } from './keepDays';
import {
  getIndexInMonthList,
  getIndexInWeekList,
  getPrepareMonthDatesList,
  getPrepareWeekDatesList,
  type PageSettings,
} from './pageDates';

const today = new Date(2026, 4, 20);
const colors = { enrollColor: 5, weekendColor: 0, eventColor: 99, isEnrollDay: true };
const settings = (maxDate?: Date, minDate?: Date, data = new Map<string, object>()) =>
  [
    new Map([['2026-05-05', { _id: '1', day: '2026-05-05', name: 'こどもの日' }]]),
    colors,
    data,
    maxDate,
    minDate,
  ] satisfies PageSettings;

const textOf = (date?: Date) => date && getDateStr(date);
const ends = (pages: CalendarPage[]) => [
  pages.length,
  textOf(pages[0]?.flat()[0]?.date),
  textOf(pages.at(-1)?.flat().at(-1)?.date),
];
const findDay = (pages: CalendarPage[], page: number, text: string) =>
  pages[page]?.flat().find(({ date }) => getDateStr(date) === text);

test.each([
  ['a whole school year', undefined, undefined, 14, '2026-03-01', '2027-05-08'],
  ['up to a last day', new Date(2026, 5, 1), undefined, 4, '2026-03-01', '2026-07-11'],
  ['from a first day', undefined, new Date(2026, 5, 15), 12, '2026-04-26', '2027-05-08'],
  ['from the last March', undefined, new Date(2027, 2, 1), 4, '2026-12-27', '2027-05-08'],
])('the months of %s', (_, maxDate, minDate, ...expected) => {
  expect(ends(getPrepareMonthDatesList(today, 2026, ...settings(maxDate, minDate)))).toEqual(
    expected,
  );
});

test('the weeks of a school year, whole and from a first to a last day', () => {
  const weeks = getPrepareWeekDatesList(today, 2026, ...settings());
  expect(ends(weeks)).toEqual([61, '2026-03-01', '2027-05-01']);
  const [maxDate, minDate] = [new Date(2026, 5, 1), new Date(2026, 4, 13)];
  const bounded = getPrepareWeekDatesList(today, 2026, ...settings(maxDate, minDate));
  expect(ends(bounded)).toEqual([5, '2026-05-03', '2026-06-06']);
});

test('a day knows what to show', () => {
  const mark = { dotColor: 'red' };
  const bounds = [new Date(2026, 4, 30), new Date(2026, 4, 4, 10)] as const;
  const pages = getPrepareMonthDatesList(
    today,
    2026,
    ...settings(...bounds, new Map([['2026-05-05', mark]])),
  );
  const may = getIndexInMonthList(today, pages);

  expect(findDay(pages, may, '2026-05-05')).toEqual({
    date: new Date(2026, 4, 5),
    dateText: 5,
    isSaturday: false,
    isSunday: false,
    isHoliday: true,
    isRestDay: false,
    isToday: false,
    isCurrentWeek: false,
    isCurrentMonth: true,
    isCurrentCalendarMonth: true,
    disabled: false,
    enrollColor: '#5FBE7D',
    weekendColor: '#FF6666',
    eventColor: undefined,
    isEnrollDay: true,
    data: mark,
  });
  expect(findDay(pages, may, '2026-05-20')).toMatchObject({ isToday: true, isCurrentWeek: true });
  expect(findDay(pages, may, '2026-05-23')).toMatchObject({
    isSaturday: true,
    isCurrentWeek: true,
  });
  expect(findDay(pages, may, '2026-05-24')).toMatchObject({ isSunday: true, isCurrentWeek: false });
  // A first date in the middle of a day takes the whole day away, a last date none.
  const isDisabled = (text: string) => findDay(pages, may, text)?.disabled;
  expect(['2026-05-04', '2026-05-30', '2026-05-31'].map(isDisabled)).toEqual([true, false, true]);
});

test('a page is found by its own days', () => {
  const months = getPrepareMonthDatesList(today, 2026, ...settings());
  const weeks = getPrepareWeekDatesList(today, 2026, ...settings());
  // The page of April shows the first days of May too.
  const may = getIndexInMonthList(new Date(2026, 4, 1, 23), months);
  expect(findDay(months, may, '2026-05-01')?.isCurrentMonth).toBe(true);
  expect(findDay(months, may - 1, '2026-05-01')?.isCurrentMonth).toBe(false);
  const week = getIndexInWeekList(new Date(2026, 4, 1, 23), weeks);
  expect(findDay(weeks, week, '2026-04-30')?.isCurrentMonth).toBe(true);
  expect(findDay(weeks, week, '2026-05-01')?.isCurrentMonth).toBe(false);

  const later = new Date(2027, 5, 1);
  expect([getIndexInMonthList(later, months), getIndexInWeekList(later, weeks)]).toEqual([-1, -1]);
});

test('new marks renew only the days that they concern', () => {
  const keep = createMonthKeeper();
  const first = getPrepareMonthDatesList(today, 2026, ...settings()).map(keep);
  const data = new Map([['2026-05-20', {}]]);
  const marked = settings(undefined, undefined, data);
  const second = getPrepareMonthDatesList(today, 2026, ...marked).map(keep);
  const isKept = second.flat(2).map((day, index) => day === first.flat(2)[index]);
  const renewed = second.flat(2).filter((_, index) => !isKept[index]);
  expect(renewed.map(({ date, data: mark }) => [getDateStr(date), mark])).toEqual([
    ['2026-05-20', {}],
  ]);
  expect(second[3]).toBe(first[3]);
});
