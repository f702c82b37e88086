import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager } from '@/components/Pager';
import { getPageDay } from './pages';
import type { MonthPage } from './types';
import { type DayCommons, findTime, WeekRow } from './WeekRow';

interface MonthGridProps extends DayCommons {
  page: MonthPage;
  selectedTime?: number;
  layoutHeight: number;
}

/** Memoised by hand, since the pager draws its pages in a loop. */
const MonthGrid = memo(function MonthGrid({ page, selectedTime, ...props }: MonthGridProps) {
  return (
    <View style={styles.page}>
      {page.map((week, index) => (
        <WeekRow
          key={index}
          {...props}
          weekInfo={week}
          selectedTime={findTime(week, selectedTime)}
        />
      ))}
    </View>
  );
});
MonthGrid.displayName = 'MonthGrid';

export interface PagedViewProps<Page> extends DayCommons {
  groupDates: Page[];
  width: number;
  selectedTime: number;
  /** The page to open at; a change turns to another one. */
  initIndex: number;
  isAnimated: boolean;
}

interface MonthViewProps extends PagedViewProps<MonthPage> {
  /** Called with the day that stands for the page that the user has turned to. */
  onViewableMonthChanged: (pageDay: Date) => void;
}

export function MonthView({
  groupDates,
  width,
  selectedTime,
  initIndex,
  isAnimated,
  onViewableMonthChanged,
  ...props
}: MonthViewProps) {
  // The rows of some calendars divide it among themselves, so that they wait for it.
  const [layoutHeight, setLayoutHeight] = useState(0);
  return (
    <Pager
      testID="Calendar__pages"
      index={initIndex}
      isAnimated={isAnimated}
      keys={groupDates.map((page) => getPageDay(page).getTime())}
      onIndexChange={(index) => {
        const page = groupDates[index];
        if (page) onViewableMonthChanged(getPageDay(page));
      }}
      onLayout={({ nativeEvent }) => setLayoutHeight(nativeEvent.layout.height)}
      renderPage={(index) => {
        const page = groupDates[index];
        return (
          page &&
          layoutHeight > 0 && (
            <MonthGrid
              {...props}
              layoutHeight={layoutHeight}
              page={page}
              selectedTime={findTime(page.flat(), selectedTime)}
            />
          )
        );
      }}
      width={width}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });
