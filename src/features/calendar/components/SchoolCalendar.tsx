import { startTransition, useDeferredValue, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { fillDateRangeByDay, getDateStr } from '@/common/dates';
import { Calendar, type CalendarRef, WeekWithMemo } from '@/components/calendar';
import { FailureStrip, ReloadLine } from '@/components/LoadState';
import { hiddenPage } from '@/components/Pager';
import {
  type SelectedCoc,
  SingleClassSelector,
  type SingleClassSelectorHandle,
} from '@/components/selectors/ClassSelector';
import { useRefocusEffect } from '@/core/hooks';
import { untilIdle } from '@/core/untilIdle';
import { i18nKeys, useTranslate } from '@/i18n';
import { RefreshControl } from '@/platform/refresh';
import { getGrid, showMonth } from '../months';
import { useCalendarDays } from '../useCalendarDays';
import type { DayMap } from '../useKeptDays';
import { DayWithMemo } from './month/DayWithMemo';
import { CalendarSwiper } from './swiper/CalendarSwiper';

function getVisibleDays(month: Date, byDate: DayMap) {
  const { firstDay, lastDay } = getGrid(month);
  return fillDateRangeByDay(firstDay, lastDay).map(
    (date) => byDate.get(date) ?? { date, data: [] },
  );
}

/** The events of a class or club, month by month; a press on a day opens its card. */
export function SchoolCalendar() {
  const translate = useTranslate();
  const selector = useRef<SingleClassSelectorHandle>(null);
  const calendar = useRef<CalendarRef>(null);
  const [selected, setSelected] = useState<SelectedCoc>();
  const [shown, setShown] = useState(() => showMonth(new Date()));
  const [openDay, setOpenDay] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const { byDate, isLoading, isLoaded, error, refresh } = useCalendarDays(selected, shown);

  // Another screen may have changed the class that the selector shows.
  useRefocusEffect(() => setSelected(selector.current?.getSelectedCoc() ?? selected));

  const visibleDays = isOpen ? getVisibleDays(shown.month, byDate) : [];
  const openIndex = visibleDays.findIndex(({ date }) => date === openDay);
  const isSwiperShown = openIndex !== -1;

  async function openCard(date: Date) {
    await untilIdle(100);
    // The calendar reports a turned page a moment later; a press may come sooner.
    const { currentYear, currentMonth } = calendar.current ?? {};
    if (currentYear !== undefined && currentMonth !== undefined)
      setShown((last) => showMonth(new Date(currentYear, currentMonth), last));
    setOpenDay(getDateStr(date));
    setIsOpen(true);
  }

  return (
    <>
      <CalendarSwiper
        calendarDatas={visibleDays}
        isLoading={!isLoaded}
        setShowSwiperModal={setIsOpen}
        showSwiperModal={isSwiperShown}
        swiperFirstItemIndex={openIndex}
      />
      <View style={styles.page} {...(isSwiperShown && hiddenPage)}>
        <SingleClassSelector onOk={setSelected} ref={selector} />
        {error != null && <FailureStrip error={error} onRetry={() => void refresh()} />}
        <View style={styles.page}>
          {isLoading && <ReloadLine />}
          <ScrollView
            contentContainerStyle={styles.content}
            refreshControl={
              <RefreshControl
                label={translate(i18nKeys.QK_RELOAD)}
                onRefresh={() => void refresh()}
                refreshing={false}
              />
            }
            showsVerticalScrollIndicator={false}
          >
            <Calendar
              containerStyle={styles.calendar}
              data={useDeferredValue(byDate)}
              mode="month"
              onMonthChange={(month) =>
                startTransition(() => setShown((last) => showMonth(month, last)))
              }
              onPressDay={(date) => void openCard(date)}
              ref={calendar}
              renderDay={DayWithMemo}
              renderWeek={WeekWithMemo}
            />
          </ScrollView>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  // A phone on its side has no room for six weeks: there they scroll.
  calendar: { flex: 1, minHeight: 420, marginTop: 10 },
});
