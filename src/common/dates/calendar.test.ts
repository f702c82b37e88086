import { DateTimeCompareAccurate } from '../constant/time';
import {
  addTime,
  countDays,
  datetimeCompare,
  fillDateRangeByDay,
  getDateEnd,
  getDateStart,
  getFirstAndLastCalendarDay,
  getFirstAndLastMonthDay,
  getFirstAndLastWeekDay,
  getMonthDays,
  getNextMonthSelectedDate,
  getWeek,
  intersectDateRange,
  isLeapYear,
} from '.';

const day = (year: number, month: number, date: number) => new Date(year, month - 1, date);

test('the bounds of a day, a week and a month', () => {
  expect(getDateStart('2024-05-01T13:14')).toEqual(day(2024, 5, 1));
  expect(getDateEnd('2024-05-01T13:14')).toEqual(new Date(2024, 4, 1, 23, 59, 59, 999));
  expect(getFirstAndLastWeekDay('2024-05-01')).toEqual({
    firstDay: day(2024, 4, 28),
    lastDay: day(2024, 5, 4),
  });
  expect(getFirstAndLastMonthDay('2024-02-10')).toEqual({
    firstDay: day(2024, 2, 1),
    lastDay: day(2024, 2, 29),
  });
  expect(getWeek('2024-05-01')?.nameAlias).toBe('水');
});

test.each([
  ['2024-05-15', undefined, day(2024, 4, 28), day(2024, 6, 1)],
  ['2024-05-15', true, day(2024, 4, 28), day(2024, 6, 8)],
  ['2015-02-10', false, day(2015, 2, 1), day(2015, 2, 28)],
  ['2015-02-10', true, day(2015, 2, 1), day(2015, 3, 14)],
])('the calendar page of %s (fixed: %s)', (date, fixed, firstDay, lastDay) => {
  expect(getFirstAndLastCalendarDay(date, fixed)).toEqual({ firstDay, lastDay });
});

test.each([
  [day(2024, 1, 31), 1, day(2024, 2, 29)],
  [day(2024, 3, 31), -1, day(2024, 2, 29)],
  [day(2023, 12, 15), 1, day(2024, 1, 15)],
])('%s moved by %d months', (date, months, expected) => {
  expect(getNextMonthSelectedDate(date, months)).toEqual(expected);
});

test('the days of a month', () => {
  expect([1, 2, 12].map((month) => getMonthDays(2024, month))).toEqual([31, 29, 31]);
  expect(() => getMonthDays(0, 1)).toThrow("'year' must be positive integer number.");
  expect(() => getMonthDays(2024, 13)).toThrow("'month' must be positive integer number");
});

test('the days from one to another, whatever the clock and the order', () => {
  expect(countDays('2024-05-01T23:59', '2024-05-02T00:00')).toBe(2);
  expect(countDays('2024-05-03', '2024-05-01')).toBe(3);
  expect(fillDateRangeByDay('2024-05-03', '2024-05-01')).toEqual([
    '2024-05-03',
    '2024-05-02',
    '2024-05-01',
  ]);
  expect(fillDateRangeByDay('2024-02-29T22:00', '2024-03-01')).toEqual([
    '2024-02-29',
    '2024-03-01',
  ]);
  expect(() => countDays('2024-05-03', 'x')).toThrow('Invalid date');
});

test('the days that ranges share', () => {
  expect(
    intersectDateRange(
      { start: '2024-05-01', end: day(2024, 5, 10) },
      { start: '2024-05-05', end: null },
    ),
  ).toEqual({ start: '2024-05-05', end: '2024-05-10' });
  expect(intersectDateRange({ end: '2024-05-01' }, { start: '2024-05-02' })).toBeNull();
  expect(intersectDateRange({}, {})).toEqual({});
});

test('leap years', () => {
  expect([2024, 2023, 1900, 2000].filter(isLeapYear)).toEqual([2024, 2000]);
});

test('time moves by fixed lengths', () => {
  const date = new Date(2024, 4, 1, 8);
  expect(addTime(date, 1, -1, 30, 2, 5)).toEqual(new Date(2024, 4, 2, 7, 30, 2, 5));
  expect(addTime(date, NaN)).toEqual(date);
  expect(addTime(date)).not.toBe(date);
});

test.each([
  ['2024-05-01T23:00', '2024-05-01T01:00', 'Day', 0],
  ['2024-05-01T23:00', '2024-05-01T01:00', 'Hour', 1],
  ['2023-12-31T23:00', '2024-01-01T01:00', 'Year', -1],
  ['2023-12-31', '2024-11-01', 'Month', -1],
  ['2024-05-31', '2024-05-01', 'Month', 0],
  ['2024-05-01T08:30:59', '2024-05-01T08:30:01', 'Minute', 0],
  ['2024-05-01T08:30:59.9', '2024-05-01T08:30:59.1', 'Second', 0],
  ['2024-05-01T08:30:59.9', '2024-05-01T08:30:59.1', 'Millisecond', 1],
  ['someday', '2024-05-01', 'Day', 0],
] as const)('%s against %s by %s', (a, b, accuracy, expected) => {
  expect(datetimeCompare(a, b, DateTimeCompareAccurate[accuracy])).toBe(expected);
});
