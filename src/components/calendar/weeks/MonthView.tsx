import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager } from '@/components/Pager';
import type { MonthPage } from '../types';
import { Week } from './Week';
import { type DayCommons, findTime, WeekRow } from './WeekRow';

interface MonthGridProps extends DayCommons {
  page: MonthPage;
  selectedTime?: number;
  layoutHeight?: number;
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
  /** The days that stand for the pages. */
  pageDays: Date[];
  getPage: (pageDay: Date) => Page;
  width: number;
  selectedTime: number;
  /** The page to open at; a change turns to another one. */
  initIndex: number;
  isAnimated: boolean;
  /** Called with the day that stands for the page that the user has turned to. */
  onPageShown: (pageDay: Date) => void;
}

export function MonthView({
  pageDays,
  getPage,
  width,
  selectedTime,
  initIndex,
  isAnimated,
  onPageShown,
  ...props
}: PagedViewProps<MonthPage>) {
  const [height, setHeight] = useState(0);
  // Rows with entries divide it among themselves, so that they wait for it; the default ones fill it.
  const layoutHeight = props.Week === Week ? undefined : height;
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
      // Behind another screen it has none, and the days would be drawn anew, without the focus.
      onLayout={({ nativeEvent }) => setHeight((last) => nativeEvent.layout.height || last)}
      renderPage={(index) => {
        const day = pageDays[index];
        if (!day || layoutHeight === 0) return null;
        const page = getPage(day);
        return (
          <MonthGrid
            {...props}
            layoutHeight={layoutHeight}
            page={page}
            selectedTime={findTime(page.flat(), selectedTime)}
          />
        );
      }}
      width={width}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });
