import { DaycareStageKey } from '../constant/kidRecords';
import {
  calculateAge,
  getFiscalYear,
  getFiscalYearDateRange,
  getStageInfo,
  getTheDayBefore3YearOld,
  getYearOfStageByBase,
  JapaneseCalendarFormatter,
  warekiFormatter,
} from '.';

test.each([
  ['2019-04-30T23:59', '2019（H31）年度'],
  ['2019-05-01T00:00', '2019（R01）年度'],
  ['1989-01-07T12:00', '1989（S64）年度'],
  ['1912-07-29', ''],
  ['someday', ''],
])('the era of the day %s', (date, text) => {
  expect(warekiFormatter(date)).toBe(text);
});

test('the era of a whole year', () => {
  expect([2019, 2018, 1989, 1911].map((year) => JapaneseCalendarFormatter(year))).toEqual([
    '2019（R01）年度',
    '2018（H30）年度',
    '1989（H01）年度',
    undefined,
  ]);
  expect(
    JapaneseCalendarFormatter(2024, ({ name, relativeYear }) => `${name}${relativeYear}年`),
  ).toBe('令和6年');
});

test('the work year begins in April', () => {
  expect(getFiscalYear('2025-03-31')).toBe(2024);
  expect(getFiscalYear('2025-04-01')).toBe(2025);
  expect(getFiscalYear(undefined)).toBe(0);
  expect(getFiscalYearDateRange(2024)).toEqual({
    startDate: new Date('2024-04-01T09:00:00+09:00'),
    endDate: new Date('2025-03-31T09:00:00+09:00'),
  });
  expect(() => getFiscalYear('someday')).toThrow('Invalid date');
});

test.each([
  ['2020-03-15', '2024-03-14', 3, 11],
  ['2020-03-15', '2024-03-15', 4, 0],
  ['2024-01-31', '2024-02-29', 0, 0],
  ['2023-12-31', '2024-01-01', 0, 0],
])('born on %s, on %s', (birthday, at, age, month) => {
  expect(calculateAge(birthday, at)).toEqual({ age, month });
});

test('the day before the third birthday', () => {
  expect(getTheDayBefore3YearOld('2021-06-10')).toBe('2024-06-09');
  expect(getTheDayBefore3YearOld('2021-01-01')).toBe('2023-12-31');
  expect(getTheDayBefore3YearOld('2021-03-29')).toBe('2024-03-28');
  expect(getTheDayBefore3YearOld('2021-02-10')).toBe('2024-02-09');
  expect(getTheDayBefore3YearOld('2020-02-29')).toBe('2023-02-27');
});

test.each([
  ['2024-04-02', '2024-04-01', 'LessZero'],
  ['2024-04-01', '2024-04-01', 'Zero'],
  ['2021-04-02', '2024-03-31', 'Two'],
  ['2021-04-02', '2024-04-01', 'ArriveThree'],
  ['2021-04-01', '2024-04-01', 'Three'],
  ['2018-04-02', '2024-04-01', 'Five'],
] as const)('in 2024 a kid born on %s is on %s in the stage %s', (birthday, today, stage) => {
  expect(getStageInfo(2024, birthday, '2024-04-01', today)?.stage).toBe(DaycareStageKey[stage]);
});

test('a stage has its birthdays, and a kid outside all of them none', () => {
  expect(getStageInfo(2024, '2021-04-02', '2024-04-01', '2024-03-31')).toEqual({
    stage: DaycareStageKey.Two,
    startDate: '2021-04-02',
    endDate: '2022-04-01',
  });
  expect(getStageInfo(2024, '2018-04-01', '2024-04-01', '2024-04-01')).toBeUndefined();
});

test('the year of another stage', () => {
  const { LessZero, One, ArriveThree, Three, Five } = DaycareStageKey;
  expect(getYearOfStageByBase(Three, 2024, Five)).toBe(2026);
  expect(getYearOfStageByBase(Three, 2024, One)).toBe(2022);
  expect(getYearOfStageByBase(LessZero, 2024, ArriveThree)).toBe(2027);
});
