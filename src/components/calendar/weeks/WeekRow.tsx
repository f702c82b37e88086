import { memo } from 'react';
import type { CalendarTheme, DayProps, WeekPage } from '../types';

/** What all days of a calendar have in common. */
export interface DayCommons
  extends CalendarTheme, Omit<DayProps, 'dayInfo' | 'isSelected' | 'layoutHeight'> {}

interface WeekRowProps extends DayCommons {
  weekInfo: WeekPage;
  /** Local midnight of the selected day, when it is one of the row. */
  selectedTime?: number;
  layoutHeight?: number;
}

/** The time, when it is that of one of the days. */
export const findTime = (days: WeekPage, time?: number) =>
  days.some(({ date }) => date.getTime() === time) ? time : undefined;

/** Memoised by hand: of the rows, which a loop makes, a tap concerns at most two on a page. */
export const WeekRow = memo(function WeekRow({
  weekInfo,
  selectedTime,
  layoutHeight,
  Day,
  Week,
  ...props
}: WeekRowProps) {
  return (
    <Week
      weekInfo={weekInfo}
      layoutHeight={layoutHeight}
      renderDay={(dayInfo) => (
        <Day
          key={dayInfo.date.getDay()}
          {...props}
          dayInfo={dayInfo}
          isSelected={dayInfo.date.getTime() === selectedTime}
          layoutHeight={layoutHeight}
        />
      )}
    />
  );
});
WeekRow.displayName = 'WeekRow';
