import type { ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { AlertOptions } from '@/components/alerts';

export type CalendarMode = 'month' | 'week';

/** The caller's records by their day, "yyyy-MM-dd". A day with a record gets a mark. */
export type CalendarMarkMap = ReadonlyMap<string, object>;

/** One day on a page. */
export interface DayInfo<Data extends object = object> {
  /** Local midnight. */
  date: Date;
  /** The day of the month. */
  dateText: number;
  isSaturday: boolean;
  isSunday: boolean;
  isHoliday: boolean;
  isRestDay: boolean;
  isToday: boolean;
  isCurrentWeek: boolean;
  /** Whether the day lies in the month of the page; a week belongs to the month of its Sunday. */
  isCurrentMonth: boolean;
  /** Whether the day stands on the page of today's month. Only known on month pages. */
  isCurrentCalendarMonth?: boolean;
  /** Outside the allowed dates. */
  disabled: boolean;
  /** The institution's colours of Saturdays, Sundays and holidays. */
  enrollColor?: string;
  weekendColor?: string;
  eventColor?: string;
  /** Whether Saturdays are school days. */
  isEnrollDay: boolean;
  data?: Data;
}

/** Sunday to Saturday. */
export type WeekPage = DayInfo[];
/** Six weeks. */
export type MonthPage = WeekPage[];
export type CalendarPage = MonthPage | WeekPage;

export interface DayProps<Data extends object = object> {
  dayInfo: DayInfo<Data>;
  handlePressDay: (date: Date) => void;
  handleLongPressDay: (date: Date) => void;
  isSelected: boolean;
  /** Whether there are marks in the calendar, for which all numbers make room. */
  hasMarks?: boolean;
  mode: CalendarMode;
  alert: (options: AlertOptions) => void;
  /** The height of the six rows of a month. */
  layoutHeight?: number;
}

export interface WeekProps {
  weekInfo: WeekPage;
  /** Draws a day; a row draws each of its days with it, in their order. */
  renderDay: (dayInfo: DayInfo, index?: number) => ReactElement;
  /** The height of the six rows of a month. */
  layoutHeight?: number;
}

/**
 * The components of a day and of a row. They are written as methods, whose arguments are checked loosely,
 * so that a cell can name the type of the records that it reads: `DayProps<LeaveMark>`.
 */
export interface CalendarTheme {
  Day(props: DayProps): ReactNode;
  Week(props: WeekProps): ReactNode;
}

/** What a header of the caller's own gets. */
export interface CustomHeaderProps {
  mode: CalendarMode;
  currentDate: Date;
  handlePressPrev: () => void;
  handlePressNext: () => void;
  openDateTimePicker: () => void;
}

export interface CalendarRef {
  list: { scrollToIndex: (target: { index: number; animated?: boolean }) => void };
  /** The pages of the mode, those of a school year and its neighbouring months. */
  groupDates: readonly CalendarPage[];
  selectedDate: Date;
  /** The day that stands for the page on show. */
  currentYear: number;
  currentMonth: number;
  currentDay: number;
  /** Selects a day without turning to its page. */
  selectDate: (date: Date | ((selected: Date) => Date)) => void;
  /** Turns to the page of a day without selecting it. */
  setCurrentDate: (date: Date) => void;
}

export interface CalendarProps {
  ref?: Ref<CalendarRef>;
  /** The first selected day, today unless given; later changes are ignored. */
  initDate?: Date;
  minDate?: Date;
  maxDate?: Date;
  mode?: CalendarMode;
  theme?: CalendarTheme;
  /** That of the window, or of its column, unless given. */
  width?: number;
  containerStyle?: StyleProp<ViewStyle>;
  data?: CalendarMarkMap;
  /** Called after a tap has selected the day. */
  onPressDay?: (date: Date) => void;
  onLongPressDay?: (date: Date) => void;
  onSelectedDateChange?: (date: Date) => void;
  /** Called with the first day of the month turned to. */
  onMonthChange?: (monthStart: Date) => void;
  /** Called with the Sunday of the week turned to. */
  onWeekChange?: (sunday: Date) => void;
  /** Off, the caller hears of every change at once, else of the last of several quick ones. */
  onSelectedDateChangeThrottle?: boolean;
  onMonthChangeThrottle?: boolean;
  onWeekChangeThrottle?: boolean;
  renderDay?: CalendarTheme['Day'];
  renderWeek?: CalendarTheme['Week'];
  renderHeader?: (props: CustomHeaderProps) => ReactNode;
  renderFooter?: () => ReactNode;
  /** A date pattern or the text key of one. */
  headerLabelFormatter?: string;
  headerStyle?: StyleProp<ViewStyle>;
}
