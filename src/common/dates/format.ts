import { toDate, toValidDate, type DateLike } from './dateLike';

const FIELDS = new Map<string, (date: Date) => number>([
  ['y', (date) => date.getFullYear()],
  ['M', (date) => date.getMonth() + 1],
  ['d', (date) => date.getDate()],
  ['H', (date) => date.getHours()],
  ['m', (date) => date.getMinutes()],
  ['s', (date) => date.getSeconds()],
]);

const FIELD_TOKEN = /^(yyyy|yy?|MM?|dd?|HH?|mm?|ss?)$/;
const TOKENS = /[^'yMLdHhmsaZEwG]+|'(?:''|[^'])*'|([EyMLdHhmsGw])\1*|[aZ]/g;

/**
 * Writes a date by a pattern such as "yyyy/MM/dd HH:mm", in local time; text in single quotes stays as it is.
 * "yy" is the full year too, and an invalid date gives "NaN" in every field.
 */
export function dateFormat(date: DateLike, pattern: string | null | undefined): string {
  const instant = toDate(date);
  return (pattern?.match(TOKENS) ?? [])
    .map((token) => {
      const field = FIELD_TOKEN.test(token) ? FIELDS.get(token.charAt(0)) : undefined;
      return field
        ? String(field(instant)).padStart(token.length, '0')
        : token.replace(/^'/, '').replace(/'$/, '');
    })
    .join('');
}

const pad = (value: number, length = 2) => String(value).padStart(length, '0');

/**
 * The calendar day as the service takes and gives it: "2024-05-01". Written without a pattern, since a
 * calendar asks for some hundred days at once.
 */
export function getDateStr(date: DateLike): string {
  const day = toValidDate(date);
  return `${pad(day.getFullYear(), 4)}-${pad(day.getMonth() + 1)}-${pad(day.getDate())}`;
}

/** The calendar day as people read it: "2024/05/01". */
export function getDateStrForUI(date: DateLike): string {
  return dateFormat(date, 'yyyy/MM/dd');
}

const DAY = /^\d{4}-\d\d-\d\d$/;

/** A day alone ("2025-06-10") is the day here, which begins before or after that of Greenwich. */
export const toLocal = (date: DateLike): DateLike =>
  typeof date === 'string' && DAY.test(date) ? `${date}T00:00` : date;

/** "yyyy-MM-dd" */
export const getLocalDay = (date: DateLike) => getDateStr(toLocal(date));

/** "yyyy/MM/dd", as people read it. */
export const getLocalDayForUI = (date: DateLike) => getDateStrForUI(toLocal(date));

/** The day as an instant that lies on it in Greenwich and in Japan alike. */
export const getDayInstant = (date: DateLike) => `${getLocalDay(date)}T00:00:00.000Z`;
