import { useState } from 'react';
import { getDateStr, getFirstAndLastCalendarDay } from '@/common/dates';
import { Calendar } from '@/components/calendar';
import { Dropdown } from '@/components/Dropdown';
import { CardList, keyExtractor } from '@/components/List';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { SideBySide } from '@/components/SideBySide';
import { useToday } from '@/core/hooks';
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

  const calendar = (
    <Calendar
      data={new Map(records.map(({ usedDay }) => [getDateStr(usedDay), mark]))}
      // Turned, a tablet draws it anew elsewhere.
      initDate={selectedDate}
      mode="month"
      onMonthChange={setMonth}
      onSelectedDateChange={setSelectedDate}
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
      <SideBySide head={calendar}>
        {(props) => (
          <CardList
            {...props}
            data={records.filter(({ usedDay }) => getDateStr(usedDay) === getDateStr(selectedDate))}
            keyExtractor={({ id }, index) => keyExtractor(index, id)}
            query={category ? query : categories}
            renderItem={({ item }) => <RecordItem record={item} />}
          />
        )}
      </SideBySide>
    </SafeAreaView>
  );
}
