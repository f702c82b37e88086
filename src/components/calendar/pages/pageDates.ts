import { CALENDAR_COLOR_MAP } from '@/common/constant/colors';
import {
  addMonth,
  addTime,
  getDateStart,
  getDateStr,
  getFirstAndLastCalendarDay,
  getFirstAndLastWeekDay,
} from '@/common/dates';
import type { CalendarColorSetting } from '@/core/teacher';
import type { CalendarMarkMap, CalendarPage, DayInfo, MonthPage, WeekPage } from '../types';
import type { HolidayMap } from './holidays';

export type InstitutionColorSetting = CalendarColorSetting;

/** What the days are marked with, and the bounds of the dates that can be chosen. */
export type PageSettings = [
  holidays: HolidayMap,
  colors: InstitutionColorSetting,
  data: CalendarMarkMap,
  maxDate?: Date,
  minDate?: Date,
];

const WEEK_DAYS = 7;
const DAYS_BEFORE_MIN_DATE = { month: 31, week: 7 };

const getMonthStart = (date: Date) => addMonth(date, 0);
const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);
const getSunday = (date: Date) => getFirstAndLastWeekDay(date).firstDay;
const isWithin = (date: Date, { firstDay, lastDay }: { firstDay: Date; lastDay: Date }) =>
  date >= firstDay && date <= lastDay;

function createDays(
  first: Date,
  count: number,
  today: Date,
  month: number,
  ...[holidays, colors, data, maxDate, minDate]: PageSettings
): DayInfo[] {
  const currentWeek = getFirstAndLastWeekDay(today);
  const shared = {
    isRestDay: false,
    enrollColor: CALENDAR_COLOR_MAP[colors.enrollColor],
    weekendColor: CALENDAR_COLOR_MAP[colors.weekendColor],
    eventColor: CALENDAR_COLOR_MAP[colors.eventColor],
    isEnrollDay: colors.isEnrollDay,
  };
  return Array.from({ length: count }, (_, index) => {
    const date = addDays(first, index);
    const text = getDateStr(date);
    return {
      ...shared,
      date,
      dateText: date.getDate(),
      isSaturday: index % WEEK_DAYS === WEEK_DAYS - 1,
      isSunday: index % WEEK_DAYS === 0,
      isHoliday: holidays.has(text),
      isToday: date.getTime() === today.getTime(),
      isCurrentWeek: isWithin(date, currentWeek),
      isCurrentMonth: date.getMonth() === month,
      disabled: (maxDate && date > maxDate) || (minDate && date < minDate) || false,
      data: data.get(text),
    };
  });
}

/** The page of a month, given one of its days. */
export function getPrepareMonthDates(
  monthStart: Date,
  today: Date,
  ...settings: PageSettings
): MonthPage {
  const currentPage = getFirstAndLastCalendarDay(today, true);
  const { firstDay } = getFirstAndLastCalendarDay(monthStart, true);
  const days = createDays(firstDay, 6 * WEEK_DAYS, today, monthStart.getMonth(), ...settings);
  for (const day of days) day.isCurrentCalendarMonth = isWithin(day.date, currentPage);
  return Array.from({ length: 6 }, (_, week) =>
    days.slice(week * WEEK_DAYS, (week + 1) * WEEK_DAYS),
  );
}

/** The page of the week that holds a day. */
export function getPrepareWeekDates(day: Date, today: Date, ...settings: PageSettings): WeekPage {
  const sunday = getSunday(day);
  return createDays(sunday, WEEK_DAYS, today, sunday.getMonth(), ...settings);
}

/** The start of the first page that leads to the first allowed date. */
export function getFirstPageStart(mode: 'month' | 'week', minDate: Date): Date {
  const day = addTime(minDate, -DAYS_BEFORE_MIN_DATE[mode]);
  return mode === 'month' ? getMonthStart(day) : getSunday(day);
}

/** From March to the April after next, one month more than the school year at either end. */
function getPageStarts(mode: 'month' | 'week', year: number, maxDate?: Date, minDate?: Date) {
  const start = new Date(Date.UTC(year, 2, 1));
  const end = new Date(Date.UTC(year + 1, 3, 30));
  const limit = maxDate && maxDate < end ? maxDate : end;
  const toStart = mode === 'month' ? getMonthStart : getSunday;
  const toNext = (day: Date) => (mode === 'month' ? addMonth(day, 1) : addDays(day, 7));

  const starts: Date[] = [];
  let day = minDate && minDate > start ? getFirstPageStart(mode, minDate) : toStart(start);
  for (; day <= limit; day = toNext(day)) starts.push(day);
  return starts;
}

/** The month pages of a school year, which begins in April. */
export function getPrepareMonthDatesList(
  today: Date,
  year: number,
  ...settings: PageSettings
): MonthPage[] {
  const [, , , maxDate, minDate] = settings;
  return getPageStarts('month', year, maxDate, minDate).map((monthStart) =>
    getPrepareMonthDates(monthStart, today, ...settings),
  );
}

/** The week pages of a school year, which begins in April. */
export function getPrepareWeekDatesList(
  today: Date,
  year: number,
  ...settings: PageSettings
): WeekPage[] {
  const [, , , maxDate, minDate] = settings;
  return getPageStarts('week', year, maxDate, minDate).map((sunday) =>
    getPrepareWeekDates(sunday, today, ...settings),
  );
}

/** The day that stands for a page: it lies inside the month, or is the week's Sunday. */
export function getPageDay(page: CalendarPage): Date {
  const thirdWeek = page[2];
  const day = Array.isArray(thirdWeek) ? thirdWeek[0] : page.flat()[0];
  return day?.date ?? new Date(NaN);
}

/** The place of the month's page, or -1. */
export function getIndexInMonthList(day: Date, pages: readonly CalendarPage[]): number {
  const monthStart = getMonthStart(day).getTime();
  return pages.findIndex((page) => getMonthStart(getPageDay(page)).getTime() === monthStart);
}

/** The place of the first page that holds the day, or -1. */
export function getIndexInWeekList(day: Date, pages: readonly CalendarPage[]): number {
  const time = getDateStart(day).getTime();
  return pages.findIndex((page) => page.flat().some(({ date }) => date.getTime() === time));
}

/** The day that stands for the page of any day: see `getPageDay`. */
export const toPageDay = (mode: 'month' | 'week', date: Date): Date =>
  mode === 'month' ? addDays(getSunday(getMonthStart(date)), 2 * WEEK_DAYS) : getSunday(date);

/** The days that stand for the pages of a school year. */
export const getPageDays = (mode: 'month' | 'week', year: number, maxDate?: Date, minDate?: Date) =>
  getPageStarts(mode, year, maxDate, minDate).map((start) => toPageDay(mode, start));
