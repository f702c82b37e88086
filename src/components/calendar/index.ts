export { Calendar } from './Calendar';
export { clippedTitle } from './clippedTitle';
export { DayCell } from './DayCell';
export { CalendarDotStyles, Day, generateDay } from './generateDay';
export { getDayRoom } from './getDayRoom';
export { getNumberColor } from './getNumberColor';
export { HiddenCount } from './HiddenCount';
export {
  getHolidays,
  type Holiday,
  type HolidayMap,
  useHolidayMapQuery,
  useHolidayQuery,
} from './holidays';
export {
  getIndexInMonthList,
  getIndexInWeekList,
  getPrepareMonthDates,
  getPrepareMonthDatesList,
  getPrepareWeekDates,
  getPrepareWeekDatesList,
  type InstitutionColorSetting,
} from './pages';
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
export { useInstitutionColorQuery } from './useInstitutionColorQuery';
export { Week } from './Week';
export { WeekWithMemo } from './WeekWithMemo';
