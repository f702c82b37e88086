import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getDateStr, getFirstAndLastCalendarDay } from '@/common/dates';
import { Calendar } from '@/components/calendar';
import { Dropdown } from '@/components/Dropdown';
import { keyExtractor } from '@/components/keyExtractor';
import { List } from '@/components/List';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { useIsWide } from '@/components/useIsWide';
import { useOrientationChange, useToday } from '@/core/hooks';
import type { SelectedApplyCategory } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { useApplyCategoryQuery, useApplyRecords } from '../../queries';
import {
  APPLY_CALENDAR_DOT_COLOR,
  APPLY_RECORD_STATUS_CONFIG,
  type StatusFilter,
} from '../../statuses';
import { ApplyCategorySelector } from './ApplyCategorySelector';
import { ALL_CATEGORIES } from './categoryItems';
import { RecordItem } from './RecordItem';

/** Of every page that the calendar shows with a month. */
function buildQuery(month: Date, category: SelectedApplyCategory, status: number) {
  const { firstDay, lastDay } = getFirstAndLastCalendarDay(month, true);
  return {
    applyCategoryId: category.id === ALL_CATEGORIES ? null : category.id,
    status,
    startDate: getDateStr(firstDay),
    endDate: getDateStr(lastDay),
  };
}

const MARGIN = 16;
const mark = { dotColor: APPLY_CALENDAR_DOT_COLOR };

/** What parents can apply for, day by day. */
export function ApplyCalendar() {
  const today = useToday();
  const [month, setMonth] = useState(today);
  const [selectedDate, setSelectedDate] = useState(today);
  const [status, setStatus] = useState<StatusFilter>(APPLY_RECORD_STATUS_CONFIG[0]);
  const [category, setCategory] = useState<SelectedApplyCategory>();
  const categories = useApplyCategoryQuery();
  const { data: records, ...query } = useApplyRecords(
    category && buildQuery(month, category, status.value),
  );

  const isWide = useIsWide();
  const window = useOrientationChange();
  const width = isWide ? (window.width - 3 * MARGIN) / 2 : undefined;
  const calendar = (
    <Calendar
      data={new Map(records.map(({ usedDay }) => [getDateStr(usedDay), mark]))}
      initDate={today}
      mode="month"
      onMonthChange={setMonth}
      onSelectedDateChange={setSelectedDate}
      width={width}
    />
  );
  return (
    <SafeAreaView>
      <ScreenHeader
        rightComponent={<Dropdown data={APPLY_RECORD_STATUS_CONFIG} onItemPress={setStatus} />}
        sideWidth={100}
        title={i18nKeys.QK_APPLY}
      />
      <ApplyCategorySelector onOk={setCategory} />
      <View style={isWide ? styles.columns : styles.fill}>
        {isWide && (
          <ScrollView showsVerticalScrollIndicator={false} style={[styles.side, { width }]}>
            <View style={styles.month}>{calendar}</View>
          </ScrollView>
        )}
        <View style={styles.fill}>
          <List
            ListHeaderComponent={isWide ? undefined : <View style={styles.head}>{calendar}</View>}
            contentContainerStyle={[styles.rows, isWide && styles.headless]}
            data={records.filter(({ usedDay }) => getDateStr(usedDay) === getDateStr(selectedDate))}
            keyExtractor={({ id }, index) => keyExtractor(index, id)}
            query={category ? query : categories}
            renderItem={({ item }) => <RecordItem record={item} />}
          />
        </View>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The rows bring the rest of their margins.
  columns: { flex: 1, flexDirection: 'row', gap: 4, paddingRight: 4 },
  side: { flexGrow: 0, flexShrink: 0, marginLeft: MARGIN, paddingTop: MARGIN },
  month: { borderRadius: 10, overflow: 'hidden' },
  head: { marginBottom: 12 },
  rows: { paddingBottom: 16 },
  headless: { paddingTop: MARGIN },
});
