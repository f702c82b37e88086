import type { DateLike } from './dateLike';
import { getDateStr, getDateStrForUI } from './format';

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
