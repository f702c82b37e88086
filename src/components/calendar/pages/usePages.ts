import { useMemo, useState } from 'react';
import { getFiscalYear } from '@/common/dates';
import { useToday } from '@/core/hooks';
import type { CalendarMarkMap, CalendarMode } from '../types';
import { type HolidayMap, useHolidayMapQuery, useInstitutionColorQuery } from './holidays';
import { createMonthKeeper, createWeekKeeper } from './keepDays';
import {
  getFirstPageStart,
  getPageDays,
  getPrepareMonthDates,
  getPrepareWeekDates,
  type InstitutionColorSetting,
  toPageDay,
} from './pageDates';

const noHolidays: HolidayMap = new Map();
const defaultColor: InstitutionColorSetting = {
  enrollColor: 1,
  weekendColor: 1,
  eventColor: 1,
  isEnrollDay: true,
};

interface PageOptions {
  mode: CalendarMode;
  data: CalendarMarkMap;
  minDate?: Date;
  maxDate?: Date;
}

/** Makes a page once, when it is first drawn: a year has some hundred days, of which few are seen. */
function makeOnce<Page>(make: (pageDay: Date) => Page) {
  const pages = new Map<number, Page>();
  return (pageDay: Date) => {
    const page = pages.get(pageDay.getTime()) ?? make(pageDay);
    pages.set(pageDay.getTime(), page);
    return page;
  };
}

/** What gives the page of a day that stands for it. */
function usePageMakers({ data, minDate, maxDate }: PageOptions) {
  const today = useToday();
  const { data: holidays = noHolidays } = useHolidayMapQuery();
  const { data: color = defaultColor } = useInstitutionColorQuery();
  const [keepMonth] = useState(createMonthKeeper);
  const [keepWeek] = useState(createWeekKeeper);

  // By hand, so that a tap draws the same days again.
  const makers = useMemo(() => {
    const settings = [holidays, color, data, maxDate, minDate] as const;
    return {
      getMonth: makeOnce((day) => keepMonth(getPrepareMonthDates(day, today, ...settings))),
      getWeek: makeOnce((day) => keepWeek(getPrepareWeekDates(day, today, ...settings))),
    };
  }, [today, holidays, color, data, maxDate, minDate, keepMonth, keepWeek]);
  return { ...makers, color };
}

/** The nearest day that has a page. */
function limit(date: Date, { mode, minDate, maxDate }: PageOptions) {
  if (maxDate && date > maxDate) return maxDate;
  const start = minDate && getFirstPageStart(mode, minDate);
  return start && date < start ? start : date;
}

/** The pages of the school year of a day, each by the day that stands for it, and the place of its own. */
export function usePages(day: Date, options: PageOptions) {
  const { mode, minDate, maxDate } = options;
  const date = limit(day, options);
  const pageDays = getPageDays(mode, getFiscalYear(date), maxDate, minDate);
  const time = toPageDay(mode, date).getTime();
  const index = pageDays.findIndex((pageDay) => pageDay.getTime() === time);
  return { ...usePageMakers(options), pageDays, index };
}
