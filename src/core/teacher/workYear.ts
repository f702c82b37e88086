import { type DateLike, getFiscalYear } from '@/common/dates';
import { useToday } from '@/core/hooks';
import { store } from '@/core/store';
import { useInstitutionBaseInfo } from './settings';
import type { InstitutionYear } from './types';
import { useContextQuery } from './useContextQuery';

const firstDay = (year: number) => new Date(year, 3, 1);
const lastDay = (year: number) => new Date(year + 1, 2, 31, 23, 59, 59);

/** The institution's years; only the current one until the context has loaded. */
export function useInstitutionYear(): Partial<InstitutionYear> {
  const institution = useInstitutionBaseInfo();
  const { data } = useContextQuery(({ institution: { workYear, maxYear, startYear } }) => ({
    workYear,
    maxYear,
    startYear,
  }));
  return data ?? { workYear: institution?.workYear };
}

/** Screens can still ask while a sign-out closes them, when the session has no institution. */
function sessionWorkYear(): number {
  return store.getState().auth.institution?.workYear ?? getFiscalYear(new Date());
}

/** The calendar year of a month (1 to 12) in the current work year. */
export function getRealYear(month: number): number {
  return month >= 4 ? sessionWorkYear() : sessionWorkYear() + 1;
}

export function getWorkYearMinDate(): Date {
  return firstDay(sessionWorkYear());
}

export function getWorkYearMaxDate(): Date {
  return lastDay(sessionWorkYear());
}

/** Today, or the first day of the work year while today lies outside it. */
export function useInitDateByWorkYear(): Date {
  const today = useToday();
  const { workYear = getFiscalYear(today) } = useInstitutionYear();
  return getFiscalYear(today) === workYear ? today : firstDay(workYear);
}

/** The work year of a date. */
export function useDateRange(date: DateLike): { minDate: Date; maxDate: Date } {
  const year = getFiscalYear(date);
  return { minDate: firstDay(year), maxDate: lastDay(year) };
}
