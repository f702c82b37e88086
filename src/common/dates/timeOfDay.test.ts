import {
  calculateTimeDiff,
  getDisplayTime,
  getHumanReadableTimeFromSeconds,
  getTimeFormat,
  mergeDateAndTime,
  normalizeTimeSpan,
  parseTimeString,
  timeToDate,
} from '.';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 4, 1, 13, 14, 15, 16) });
});

const time = (hour: number, minute: number, second = 0) => ({ hour, minute, second });

test.each([
  ['7:5', time(7, 5)],
  ['07:05:09', time(7, 5, 9)],
  ['23:59:59', time(23, 59, 59)],
  ['9:30am', time(9, 30)],
])('%j is a time', (text, expected) => {
  expect(parseTimeString(text, { defaultValue: 'now' })).toEqual(expected);
});

test.each(['24:00', '12:60', '12:00:60', '12', '1:2:3:4', '-1:00', 'abc', '', undefined])(
  '%j is no time',
  (text) => {
    expect(parseTimeString(text)).toEqual(time(0, 0));
    expect(parseTimeString(text, { defaultValue: 'now' })).toEqual(time(13, 14, 15));
    expect(() => parseTimeString(text, { throwErrorIfInvalid: true })).toThrow(
      `Invalid time string: ${text ?? ''}`,
    );
  },
);

test.each([
  ['9:5', '09:05'],
  ['7:5:30', '07:05'],
  ['123:4', '123:04'],
  ['9', ''],
  ['9:5x', ''],
  ['', ''],
])('the time span %j becomes %j', (text, expected) => {
  expect(normalizeTimeSpan(text)).toBe(expected);
});

test('a recorded time is shown to the minute, and one without seconds as it stands', () => {
  expect(getDisplayTime('08:59:30')).toBe('08:59');
  expect(getDisplayTime('8:59')).toBe('8:59');
});

test('a time becomes a moment of today', () => {
  expect(timeToDate('8:30')).toEqual(new Date(2024, 4, 1, 8, 30));
  expect(timeToDate('')).toEqual(new Date(2024, 4, 1));
});

test.each([
  ['h', new Date(2024, 4, 1, 8)],
  ['m', new Date(2024, 4, 1, 8, 30)],
  ['s', new Date(2024, 4, 1, 8, 30, 15)],
  ['x', new Date(2024, 4, 1, 8, 30, 15, 250)],
])('a day takes the clock of another date down to %j', (precision, expected) => {
  const day = new Date(2024, 4, 1, 23, 59);
  expect(mergeDateAndTime(day, '2020-01-01T08:30:15.250', precision)).toEqual(expected);
  expect(day).toEqual(new Date(2024, 4, 1, 23, 59));
});

test('the time between two times', () => {
  const [evening, night] = [time(22, 30), time(1, 15)];
  expect(calculateTimeDiff(evening, night, true)).toEqual(time(2, 45));
  expect(calculateTimeDiff(night, night, true)).toEqual(time(0, 0));
  expect(calculateTimeDiff(evening, night)).toEqual(time(-21, -15));
  expect(calculateTimeDiff(time(8, 0, 30), time(8, 0, 20))).toEqual(time(0, 0, -10));
});

test.each([
  [90061, 'day', '1日1時間1分1秒'],
  [90061, 'hour', '25時間1分1秒'],
  ['65', 'day', '1分5秒'],
  [0.2, 'day', '1秒'],
  [-61, 'day', '-1分1秒'],
  [0, 'day', '0秒'],
  ['090', 'day', ''],
  ['', 'day', ''],
  [NaN, 'day', ''],
  [undefined, 'day', ''],
] as const)('%j seconds in the mode %j read %j', (seconds, mode, text) => {
  expect(getHumanReadableTimeFromSeconds(seconds, mode)).toBe(text);
});

test('minutes in a pattern', () => {
  expect(getTimeFormat(125, 'HH:mm')).toBe('02:05');
  expect(getTimeFormat(125, 'H時間m分')).toBe('2時間5分');
});
