import { Pager } from '@/components/Pager';
import { STEP_WIDTH } from '../sizes';
import type { WeekPage } from '../types';
import type { PagedViewProps } from './MonthView';
import { findTime, WeekRow } from './WeekRow';

export function WeekView({
  pageDays,
  getPage,
  width,
  selectedTime,
  initIndex,
  isAnimated,
  onPageShown,
  ...props
}: PagedViewProps<WeekPage>) {
  return (
    <Pager
      testID="Calendar__pages"
      index={initIndex}
      isAnimated={isAnimated}
      keys={pageDays.map((day) => day.getTime())}
      onIndexChange={(index) => {
        const day = pageDays[index];
        if (day) onPageShown(day);
      }}
      renderPage={(index) => {
        const day = pageDays[index];
        if (!day) return null;
        const week = getPage(day);
        return <WeekRow {...props} weekInfo={week} selectedTime={findTime(week, selectedTime)} />;
      }}
      width={width - 2 * STEP_WIDTH}
    />
  );
}
