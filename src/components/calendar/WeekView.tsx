import { Pager } from '@/components/Pager';
import type { PagedViewProps } from './MonthView';
import { getPageDay } from './pages';
import { STEP_WIDTH } from './sizes';
import type { WeekPage } from './types';
import { findTime, WeekRow } from './WeekRow';

interface WeekViewProps extends PagedViewProps<WeekPage> {
  /** Called with the Sunday of the week that the user has turned to. */
  onViewableWeekChanged: (sunday: Date) => void;
}

export function WeekView({
  groupDates,
  width,
  selectedTime,
  initIndex,
  isAnimated,
  onViewableWeekChanged,
  ...props
}: WeekViewProps) {
  return (
    <Pager
      testID="Calendar__pages"
      index={initIndex}
      isAnimated={isAnimated}
      keys={groupDates.map((week) => getPageDay(week).getTime())}
      onIndexChange={(index) => {
        const week = groupDates[index];
        if (week) onViewableWeekChanged(getPageDay(week));
      }}
      renderPage={(index) => {
        const week = groupDates[index];
        return (
          week && <WeekRow {...props} weekInfo={week} selectedTime={findTime(week, selectedTime)} />
        );
      }}
      width={width - 2 * STEP_WIDTH}
    />
  );
}
