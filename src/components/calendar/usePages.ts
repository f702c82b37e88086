import { useMemo, useState } from 'react';
import { getFiscalYear } from '@/common/dates';
import { useToday } from '@/core/hooks';
import { type HolidayMap, useHolidayMapQuery } from './holidays';
import { createMonthKeeper, createWeekKeeper } from './keepDays';
import {
  getFirstPageStart,
  getIndexInMonthList,
  getIndexInWeekList,
  getPrepareMonthDatesList,
  getPrepareWeekDatesList,
  type InstitutionColorSetting,
} from './pages';
import type { CalendarMarkMap, CalendarMode, MonthPage, WeekPage } from './types';
import { useInstitutionColorQuery } from './useInstitutionColorQuery';

const noHolidays: HolidayMap = new Map();
const defaultColor: InstitutionColorSetting = {
  enrollColor: 1,
  weekendColor: 1,
  eventColor: 1,
  isEnrollDay: true,
};
const noMonths: MonthPage[] = [];
const noWeeks: WeekPage[] = [];

interface PageOptions {
  mode: CalendarMode;
  data: CalendarMarkMap;
  minDate?: Date;
  maxDate?: Date;
}

function usePagesOfYear(year: number, { mode, data, minDate, maxDate }: PageOptions) {
  const today = useToday();
  const { data: holidays = noHolidays } = useHolidayMapQuery();
  const { data: color = defaultColor } = useInstitutionColorQuery();
  const [keepMonths] = useState(createMonthKeeper);
  const [keepWeeks] = useState(createWeekKeeper);

  // By hand, since some hundred days are too many to make again for every tap.
  const lists = useMemo(() => {
    const settings = [holidays, color, data, maxDate, minDate] as const;
    return mode === 'month'
      ? { months: keepMonths(getPrepareMonthDatesList(today, year, ...settings)), weeks: noWeeks }
      : { weeks: keepWeeks(getPrepareWeekDatesList(today, year, ...settings)), months: noMonths };
  }, [mode, today, year, holidays, color, data, maxDate, minDate, keepMonths, keepWeeks]);

  return { ...lists, color };
}

/** The nearest day that has a page. */
function limit(date: Date, { mode, minDate, maxDate }: PageOptions) {
  if (maxDate && date > maxDate) return maxDate;
  const start = minDate && getFirstPageStart(mode, minDate);
  return start && date < start ? start : date;
}

/** The pages of the school year of a day, and the place of the day's own page among them. */
export function usePages(day: Date, options: PageOptions) {
  const date = limit(day, options);
  const { color, months, weeks } = usePagesOfYear(getFiscalYear(date), options);
  return options.mode === 'month'
    ? { color, months, weeks, pages: months, index: getIndexInMonthList(date, months) }
    : { color, months, weeks, pages: weeks, index: getIndexInWeekList(date, weeks) };
}
