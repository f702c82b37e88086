import { DateTimeCompareAccurate, TIME } from '../constant/time';
import { toDate, toValidDate, type DateLike } from './dateLike';

export function isLeapYear(year: number): boolean {
  return year % 400 === 0 || (year % 4 === 0 && year % 100 !== 0);
}

/** Moves an instant; a day is always 24 hours, and each part may be negative. */
export function addTime(
  date: DateLike,
  days = 0,
  hours = 0,
  minutes = 0,
  seconds = 0,
  milliseconds = 0,
): Date {
  const ms =
    (days || 0) * TIME.DAY_MS +
    (hours || 0) * TIME.HOUR_MS +
    (minutes || 0) * TIME.MINUTE_MS +
    (seconds || 0) * TIME.SECOND_MS +
    (milliseconds || 0);
  return new Date(toValidDate(date).getTime() + ms);
}

function startOfUnit(value: DateLike, unit: number): number {
  const date = toDate(value);
  switch (unit) {
    case DateTimeCompareAccurate.Year:
      date.setMonth(0, 1);
      return date.setHours(0, 0, 0, 0);
    case DateTimeCompareAccurate.Month:
      date.setDate(1);
      return date.setHours(0, 0, 0, 0);
    case DateTimeCompareAccurate.Day:
      return date.setHours(0, 0, 0, 0);
    case DateTimeCompareAccurate.Hour:
      return date.setMinutes(0, 0, 0);
    case DateTimeCompareAccurate.Minute:
      return date.setSeconds(0, 0);
    case DateTimeCompareAccurate.Second:
      return date.setMilliseconds(0);
    default:
      return date.getTime();
  }
}

/** 1 when a is later than b at the given accuracy, −1 when earlier, else 0, also for unreadable dates. */
export function datetimeCompare(
  a: DateLike,
  b: DateLike,
  accuracy: number = DateTimeCompareAccurate.Millisecond,
): number {
  return Math.sign(startOfUnit(a, accuracy) - startOfUnit(b, accuracy)) || 0;
}

/** How far the clocks of the device and the service may differ. */
const CLOCK_TOLERANCE = 10 * TIME.MINUTE_MS;

/** Whether the service may have stored something since a moment of the device. */
export const isStoredSince = (storedAt: DateLike, since: number) =>
  toDate(storedAt).getTime() >= since - CLOCK_TOLERANCE;
