import type { PagedViewProps } from './MonthView';
import { Pager } from './Pager';
import { getPageDay } from './pages';
import { STEP_WIDTH } from './sizes';
import type { WeekPage } from './types';
import { findTime, WeekRow } from './WeekRow';

export function WeekView({
  groupDates,
  windowWidth,
  selectedTime,
  pager,
  ...props
}: PagedViewProps<WeekPage>) {
  return (
    <Pager
      {...pager}
      keys={groupDates.map((week) => getPageDay(week).getTime())}
      renderPage={(index) => {
        const week = groupDates[index];
        return (
          week && <WeekRow {...props} weekInfo={week} selectedTime={findTime(week, selectedTime)} />
        );
      }}
      width={windowWidth - 2 * STEP_WIDTH}
    />
  );
}
