import { intersectRange, type Range } from '../collections';
import { TIME, WEEKS } from '../constant/time';
import { toDate, toValidDate, type DateLike } from './dateLike';
import { getDateStr } from './format';

interface Days {
  firstDay: Date;
  lastDay: Date;
}

/** Local midnight of a day; a day number outside the month rolls into the neighbouring one. */
function dayOfMonth(date: Date, day: number, months = 0): Date {
  return new Date(date.getFullYear(), date.getMonth() + months, day);
}

export function getDateStart(date: DateLike): Date {
  const start = toValidDate(date);
  start.setHours(0, 0, 0, 0);
  return start;
}

export function getDateEnd(date: DateLike): Date {
  const end = toValidDate(date);
  end.setHours(23, 59, 59, 999);
  return end;
}

/** The names of a date's weekday. */
export function getWeek(date: DateLike) {
  return WEEKS[toDate(date).getDay()];
}

/** Sunday to Saturday. */
export function getFirstAndLastWeekDay(date: DateLike): Days {
  const day = toValidDate(date);
  const sunday = day.getDate() - day.getDay();
  return { firstDay: dayOfMonth(day, sunday), lastDay: dayOfMonth(day, sunday + 6) };
}

export function getFirstAndLastMonthDay(date: DateLike): Days {
  const day = toValidDate(date);
  return { firstDay: dayOfMonth(day, 1), lastDay: dayOfMonth(day, 0, 1) };
}

/** The whole weeks that cover a month; `fixed` always gives six of them. */
export function getFirstAndLastCalendarDay(date: DateLike, fixed = false): Days {
  const month = getFirstAndLastMonthDay(date);
  const { firstDay } = getFirstAndLastWeekDay(month.firstDay);
  return {
    firstDay,
    lastDay: fixed
      ? dayOfMonth(firstDay, firstDay.getDate() + 41)
      : getFirstAndLastWeekDay(month.lastDay).lastDay,
  };
}

/** The first day of the month some months away. */
export const addMonth = (date: Date, months: number): Date => dayOfMonth(date, 1, months);

/** How many months the second date's month comes after the first's. */
export function countMonths(from: Date, to: Date): number {
  return (to.getFullYear() - from.getFullYear()) * 12 + to.getMonth() - from.getMonth();
}

/** The same day some months later, or the last day of a shorter month. */
export function getNextMonthSelectedDate(date: Date, months: number): Date {
  const lastDay = dayOfMonth(date, 0, months + 1);
  return dayOfMonth(lastDay, Math.min(date.getDate(), lastDay.getDate()));
}

export function getMonthDays(year: number, month: number): number {
  if (!Number.isInteger(year) || year < 1) {
    throw new Error("'year' must be positive integer number.");
  }
  if (!Number.isInteger(month) || month < 1 || month > 12) {
    throw new Error("'month' must be positive integer number and in range: [1, 12].");
  }
  // The same calendar repeats every 400 years, and the constructor takes the years 0 to 99 for 1900 to 1999.
  return new Date(2000 + (year % 400), month, 0).getDate();
}

const midnightUtc = (date: DateLike) => toDate(getDateStr(date)).getTime();

/** The number of calendar days from one day to another, both counted, in either order. */
export function countDays(a: DateLike, b: DateLike): number {
  return Math.abs(midnightUtc(b) - midnightUtc(a)) / TIME.DAY_MS + 1;
}

/** Every day from one day to another as "yyyy-MM-dd", both included, backwards when the second is earlier. */
export function fillDateRangeByDay(a: DateLike, b: DateLike): string[] {
  const start = midnightUtc(a);
  const step = midnightUtc(b) < start ? -TIME.DAY_MS : TIME.DAY_MS;
  // Somebody may have mistaken a year for another: there can be very many days.
  return Array.from({ length: countDays(a, b) }, (_, index) =>
    new Date(start + step * index).toISOString().slice(0, 10),
  );
}

/** The days that all ranges share, or null; a missing bound is no bound. */
export function intersectDateRange(
  ...ranges: readonly Range<DateLike>[]
): { start?: string; end?: string } | null {
  const toDay = (bound: DateLike | undefined) => (bound ? getDateStr(bound) : undefined);
  return intersectRange(
    ...ranges.map(({ start, end }) => ({ start: toDay(start), end: toDay(end) })),
  );
}
