import { useImperativeHandle, useState } from 'react';
import {
  countMonths,
  getDateStr,
  getFirstAndLastMonthDay,
  getNextMonthSelectedDate,
} from '@/common/dates';
import { clamp } from '@/common/numbers';
import { useToday } from '@/core/hooks';
import { toPageDay } from './pages/pageDates';
import { usePages } from './pages/usePages';
import type { CalendarMarkMap, CalendarProps } from './types';
import { useReport, useUpdate } from './useReport';

const noData: CalendarMarkMap = new Map();
const doNothing = () => {};
const SELECTION_WAIT = 200;
const PAGE_WAIT = 400;

/** The selection moves as many months as have been turned, until it has caught up with the page. */
function follow(selected: Date, from: Date, to: Date) {
  const turned = Math.abs(countMonths(from, to));
  const distance = countMonths(selected, to);
  const months = clamp(distance, -turned, turned);
  return months === 0 ? selected : getNextMonthSelectedDate(selected, months);
}

/** The selected day and the page on show, and what moves them. */
export function useCalendar({
  ref,
  mode = 'month',
  initDate,
  minDate,
  maxDate,
  data = noData,
  onSelectedDateChange = doNothing,
  onMonthChange = doNothing,
  onWeekChange = doNothing,
  onSelectedDateChangeThrottle = true,
  onMonthChangeThrottle = true,
  onWeekChangeThrottle = true,
}: CalendarProps) {
  const today = useToday();
  const [selectedDate, selectDate] = useState(() => new Date(initDate ?? today));
  const [shown, setShown] = useState({ date: toPageDay(mode, selectedDate), isAnimated: false });
  const { pageDays, index, ...pages } = usePages(shown.date, { mode, data, minDate, maxDate });
  const currentDate = pageDays[index] ?? shown.date;

  // Left open on today over night, a screen would go on showing the former day's kids.
  const [lastToday, setLastToday] = useState(today);
  if (lastToday !== today) {
    setLastToday(today);
    if (getDateStr(selectedDate) === getDateStr(lastToday)) {
      selectDate(today);
      setShown({ date: toPageDay(mode, today), isAnimated: false });
    }
  }

  function turnTo(pageDay: Date, isAnimated: boolean) {
    setShown({ date: pageDay, isAnimated });
    if (mode === 'month') selectDate((selected) => follow(selected, currentDate, pageDay));
  }
  function turnToPage(next: number, isAnimated: boolean) {
    const pageDay = pageDays[next];
    if (pageDay) turnTo(pageDay, isAnimated);
  }

  const reportSelected = useReport(
    onSelectedDateChange,
    onSelectedDateChangeThrottle,
    SELECTION_WAIT,
  );
  const reportMonth = useReport(onMonthChange, onMonthChangeThrottle, PAGE_WAIT);
  const reportWeek = useReport(onWeekChange, onWeekChangeThrottle, PAGE_WAIT);
  const monthStart = getFirstAndLastMonthDay(currentDate).firstDay;
  const pageStart = mode === 'month' ? monthStart : currentDate;
  useUpdate(() => reportSelected(selectedDate), [getDateStr(selectedDate)]);
  useUpdate(
    () => (mode === 'month' ? reportMonth(pageStart) : reportWeek(pageStart)),
    [mode, getDateStr(pageStart)],
  );

  useImperativeHandle(ref, () => ({
    list: { scrollToIndex: ({ index: next, animated = true }) => turnToPage(next, animated) },
    get groupDates() {
      return mode === 'month' ? pageDays.map(pages.getMonth) : pageDays.map(pages.getWeek);
    },
    selectedDate,
    currentYear: currentDate.getFullYear(),
    currentMonth: currentDate.getMonth(),
    currentDay: currentDate.getDate(),
    selectDate,
    setCurrentDate: (date) => setShown({ date: toPageDay(mode, date), isAnimated: false }),
  }));

  return {
    selectedDate,
    selectDate,
    currentDate,
    ...pages,
    pageDays,
    index,
    isAnimated: shown.isAnimated,
    onPageShown: (pageDay: Date) => turnTo(pageDay, false),
    hasPrev: index > 0,
    hasNext: index < pageDays.length - 1,
    turnBy: (distance: number) => turnToPage(index + distance, true),
    showPageOf(date: Date) {
      const time = toPageDay(mode, date).getTime();
      const page = pageDays.findIndex((pageDay) => pageDay.getTime() === time);
      if (page !== index) turnToPage(page, false);
    },
    jumpTo(date: Date) {
      selectDate(date);
      setShown({ date: toPageDay(mode, date), isAnimated: true });
    },
  };
}
