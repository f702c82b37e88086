import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager, type PagerProps } from './Pager';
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
  windowWidth: number;
  selectedTime: number;
  pager: Pick<PagerProps, 'index' | 'isAnimated' | 'onIndexChange'>;
}

export function MonthView({
  groupDates,
  windowWidth,
  selectedTime,
  pager,
  ...props
}: PagedViewProps<MonthPage>) {
  // The rows of some calendars divide it among themselves, so that they wait for it.
  const [layoutHeight, setLayoutHeight] = useState(0);
  return (
    <Pager
      {...pager}
      keys={groupDates.map((page) => getPageDay(page).getTime())}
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
      width={windowWidth}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });
