import {
  addMonth,
  countMonths,
  getFirstAndLastCalendarDay,
  getFirstAndLastMonthDay,
} from '@/common/dates';

/** The month on show, and the days whose events are asked for. */
export interface ShownMonth {
  month: Date;
  /** The month in the middle of those days. */
  centre: Date;
  firstDay: Date;
  lastDay: Date;
}

/** The six weeks in which a month is drawn. */
export const getGrid = (month: Date) => getFirstAndLastCalendarDay(month, true);

/** The events reach one month further on both sides, so that not every turn asks for new ones. */
export function showMonth(date: Date, shown?: ShownMonth): ShownMonth {
  const month = getFirstAndLastMonthDay(date).firstDay;
  if (shown && Math.abs(countMonths(shown.centre, month)) < 2) return { ...shown, month };
  return {
    month,
    centre: month,
    firstDay: getGrid(addMonth(month, -1)).firstDay,
    lastDay: getGrid(addMonth(month, 1)).lastDay,
  };
}
