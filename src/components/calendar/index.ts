export { Calendar } from './Calendar';
export { DayCell } from './days/DayCell';
export { CalendarDotStyles, Day, generateDay } from './days/generateDay';
export { clippedTitle, getDayRoom, getNumberColor } from './days/dayLook';
export { HiddenCount } from './days/HiddenCount';
export {
  getHolidays,
  type Holiday,
  type HolidayMap,
  useHolidayMapQuery,
  useHolidayQuery,
  useInstitutionColorQuery,
} from './pages/holidays';
export {
  getIndexInMonthList,
  getIndexInWeekList,
  getPrepareMonthDates,
  getPrepareMonthDatesList,
  getPrepareWeekDates,
  getPrepareWeekDatesList,
  type InstitutionColorSetting,
} from './pages/pageDates';
export { monthHeaderSize } from './sizes';
export { classic } from './theme';
export type {
  CalendarMarkMap,
  CalendarMode,
  CalendarProps,
  CalendarRef,
  CalendarTheme,
  CustomHeaderProps,
  DayInfo,
  DayProps,
  WeekProps,
} from './types';
export { Week } from './weeks/Week';
export { WeekWithMemo } from './weeks/WeekWithMemo';
