import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { getDateStart } from '@/common/dates';
import { useAlert } from '@/components/alerts';
import { useColumnWidth } from '@/components/SideBySide';
import { useOrientationChange, useStableCallback } from '@/core/hooks';
import { i18nKeys } from '@/i18n';
import { useDayKeys } from './days/dayKeys';
import { Header } from './header/Header';
import { classic } from './theme';
import type { CalendarProps } from './types';
import { useCalendar } from './useCalendar';
import { MonthView } from './weeks/MonthView';
import { WeekView } from './weeks/WeekView';

const doNothing = () => {};

const NoFooter = () => null;

/** A school year in pages of a month or a week, with a selected day. */
export function Calendar(props: CalendarProps) {
  const {
    mode = 'month',
    theme = classic,
    minDate,
    maxDate,
    containerStyle,
    onPressDay = doNothing,
    onLongPressDay = doNothing,
    renderDay = theme.Day,
    renderWeek = theme.Week,
    renderHeader,
    renderFooter: BottomPart = NoFooter,
    headerLabelFormatter = i18nKeys.QK_CULTURE_DATE_FORMAT_Y_M,
    headerStyle,
  } = props;
  const window = useOrientationChange();
  const columnWidth = useColumnWidth();
  const { width = columnWidth ?? window.width } = props;
  const { selectedDate, selectDate, currentDate, color, getMonth, getWeek, ...pages } =
    useCalendar(props);
  const calendar = useRef<ViewInstance>(null);
  useDayKeys(calendar, pages.showPageOf);

  // The cells stay as they are while these do.
  const alert = useStableCallback(useAlert());
  const handleLongPressDay = useStableCallback(onLongPressDay);
  const handlePressDay = useStableCallback((date: Date) => {
    selectDate(date);
    onPressDay(date);
  });
  const view = {
    initIndex: pages.index,
    pageDays: pages.pageDays,
    onPageShown: pages.onPageShown,
    isAnimated: pages.isAnimated,
    width,
    mode,
    alert,
    handlePressDay,
    handleLongPressDay,
    Day: renderDay,
    hasMarks: props.data !== undefined,
    Week: renderWeek,
    selectedTime: getDateStart(selectedDate).getTime(),
  };

  return (
    <View
      ref={calendar}
      style={[styles.calendar, mode === 'month' ? styles.month : styles.week, containerStyle]}
    >
      <Header
        {...{ mode, currentDate, selectedDate, minDate, maxDate, width, color }}
        {...{ renderHeader, headerLabelFormatter, headerStyle }}
        handlePressNext={() => pages.turnBy(1)}
        handlePressPrev={() => pages.turnBy(-1)}
        handleSelectDate={pages.jumpTo}
        showLeftBtn={pages.hasPrev}
        showRightBtn={pages.hasNext}
      />
      {mode === 'month' ? (
        <MonthView {...view} getPage={getMonth} />
      ) : (
        <WeekView {...view} getPage={getWeek} />
      )}
      <BottomPart />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { alignItems: 'center' },
  month: { height: 300 },
  week: { height: 120 },
});
