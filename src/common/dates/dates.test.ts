import { dateFormat, getDateStr, getDateStrForUI, isInvalidDate, type DateLike } from '.';
import { toDate } from './dateLike';

test.each<[DateLike, string]>([
  ['2024-05-01', '2024-05-01T00:00:00.000Z'],
  ['2024-05', '2024-05-01T00:00:00.000Z'],
  ['2024-05-01T08:30:00', '2024-04-30T23:30:00.000Z'],
  ['2024/05/01 08:30', '2024-04-30T23:30:00.000Z'],
  ['2024-05-01T08:30:15.2509999', '2024-04-30T23:30:15.250Z'],
  ['2024-04-30T15:00:00Z', '2024-04-30T15:00:00.000Z'],
  ['2024-05-01T01:00:00+09:00', '2024-04-30T16:00:00.000Z'],
  ['2024-05-01T01:00:00.5-1130', '2024-05-01T12:30:00.500Z'],
  ['2024-05-01T01:00+09', '2024-04-30T16:00:00.000Z'],
  ['0001-01-01T00:00:00Z', '0001-01-01T00:00:00.000Z'],
  [1714489200000, '2024-04-30T15:00:00.000Z'],
  [null, '1970-01-01T00:00:00.000Z'],
])('reads %j as the instant %s', (value, instant) => {
  expect(toDate(value).toISOString()).toBe(instant);
});

test.each([
  '2023-02-29',
  '2024-13-01',
  '2024-05-01T24:30',
  '2024-05-01T08:60',
  '2024/02/30',
  '2024-5-1',
  '2024',
  '',
  'tomorrow',
  NaN,
  undefined,
])('%j is no date', (value) => {
  expect(isInvalidDate(value)).toBe(true);
});

test('a date argument stays as it is', () => {
  const date = new Date(2024, 4, 1);
  toDate(date).setDate(20);
  expect(date).toEqual(new Date(2024, 4, 1));
});

test.each([
  ['yyyy/MM/dd HH:mm:ss', '2024/05/01 09:05:03'],
  ['y/M/d H:m:s', '2024/5/1 9:5:3'],
  ['yy', '2024'],
  ['yyyy年MM月dd日', '2024年05月01日'],
  ["HH'h'mm", '09h05'],
  ["'Time' HH''", 'Time 09'],
  ["'o''clock' H", "o''clock 9"],
  ["yyyy'年", '2024年'],
  ['hh a EEE yyy MMMM', 'hh a EEE yyy MMMM'],
  ['YYYY-MM-DD', 'YYYY-05-DD'],
  ['', ''],
  [undefined, ''],
])('the pattern %j gives %j', (pattern, text) => {
  expect(dateFormat(new Date(2024, 4, 1, 9, 5, 3), pattern)).toBe(text);
});

test('a day is the local one', () => {
  expect(getDateStr('2024-05-01')).toBe('2024-05-01');
  expect(getDateStr('2024-04-30T15:00:00Z')).toBe('2024-05-01');
  expect(getDateStrForUI('2024-04-30T15:00:00Z')).toBe('2024/05/01');
});

test('an unreadable date fails where it would be sent and shows as NaN on screens', () => {
  expect(() => getDateStr('someday')).toThrow('Invalid date');
  expect(dateFormat('someday', 'yyyy/MM/dd')).toBe('0NaN/NaN/NaN');
});
