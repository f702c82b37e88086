import { createContext, use, useState, type PropsWithChildren } from 'react';
import { countMonths, getDateStr } from '@/common/dates';
import { useHolidayMapQuery } from '@/components/calendar';
import { useToday } from '@/core/hooks';
import {
  findLeaveSetting,
  useNewerLeaveTypes,
  useTeacherApplySettingListExQuery,
} from '@/core/records/staffApplications';
import { useTeacherWorksSettingQuery } from '@/core/teacher';
import { buildDataMap } from './calendarItems';
import { TeacherShiftPreferenceStatus } from './constants';
import { usePreferenceQuery } from './queries';
import { getDefaultMonthDate, isOverDeadline, isPreferenceSaved } from './rules';
import type { ShiftPreferenceDay } from './types';
import { useDayInput } from './useDayInput';

const toParts = ({ applyLeave, preferenceLeave }: ShiftPreferenceDay) => ({
  leaveApply: applyLeave ?? preferenceLeave,
});

/** The month on show, what the teacher wishes in it, and the dialogs above it. */
function useTeacherShiftPreference() {
  const today = useToday();
  /** The month on show, or the day last pressed in it. */
  const [monthDate, setMonthDate] = useState(getDefaultMonthDate);
  const [shiftBatchInputModalVisible, setBatchVisible] = useState(false);
  const [shiftInputModalVisible, setInputVisible] = useState(false);

  const holidays = useHolidayMapQuery();
  const works = useTeacherWorksSettingQuery();
  const applySettings = useTeacherApplySettingListExQuery();
  const yearMonth = { year: monthDate.getFullYear(), month: monthDate.getMonth() + 1 };
  const month = usePreferenceQuery(yearMonth);
  const { status: preferenceStatus, detailList: preferenceDetailList } = month.data ?? {};
  useNewerLeaveTypes(preferenceDetailList?.map(toParts));

  const { leaveTypes, shiftPreferenceDeadline, shiftPreferenceDeadlineDescription } =
    works.data ?? {};
  const isOver = isOverDeadline(monthDate, shiftPreferenceDeadline, today);
  const findDay = (date: string) => preferenceDetailList?.find((day) => day.date === date);
  const date = getDateStr(monthDate);
  const currentRecord = findDay(date) ?? { date };
  const { startDayInput, ...dayInput } = useDayInput(!isPreferenceSaved(currentRecord));
  const applySetting = findLeaveSetting(applySettings.data);
  const missing = [month, holidays, works, applySettings].filter(({ data }) => !data);

  return {
    ...dayInput,
    monthDate,
    yearMonth,
    shiftPreferenceDeadline,
    shiftPreferenceDeadlineDescription,
    isOverDeadline: isOver,
    /** As far as is known by now: whoever gives no leave takes no wishes either. */
    takesWishes: !isOver && (!applySettings.data || !!applySetting),
    dataMap: buildDataMap(holidays.data, preferenceDetailList, leaveTypes),
    holidayMap: holidays.data,
    /** Absent until the month has been read: before that nothing is known of its days. */
    preferenceStatus,
    preferenceDetailList,
    currentRecord,
    applySetting,
    /** Why something is missing without which no day can be entered. */
    error: missing.find(({ error }) => error)?.error,
    isSettingKnown: works.data !== undefined,
    isLoading: month.isFetching || holidays.isFetching || works.isFetching,
    shiftBatchInputModalVisible,
    shiftInputModalVisible,

    /** The calendar may report late, after a day of the month has been pressed. */
    handleMonthChange: (monthStart: Date) =>
      setMonthDate((shown) => (countMonths(shown, monthStart) === 0 ? shown : monthStart)),
    handlePressDay(day: Date) {
      if (countMonths(monthDate, day) !== 0) return;
      setMonthDate(day);
      if (!preferenceDetailList || !applySetting) return;
      const record = findDay(getDateStr(day));
      if (isOver && !record) return;
      const isOpen = preferenceStatus !== TeacherShiftPreferenceStatus.Submitted;
      if (isOpen || record?.applyLeave?.leaveApplyId || record?.preferenceTime?.id) {
        startDayInput(!record || !isPreferenceSaved(record));
        setInputVisible(true);
      }
    },
    handleRefresh() {
      for (const query of new Set([works, month, ...missing])) void query.refetch();
    },
    handleBatchInputPress() {
      // What has not loaded keeps the sheet from being confirmed.
      for (const query of missing) void query.refetch();
      setBatchVisible(true);
    },
    handleBatchInputModalClose: () => setBatchVisible(false),
    handleDayInputModalClose: () => setInputVisible(false),
  };
}

const Context = createContext<ReturnType<typeof useTeacherShiftPreference> | undefined>(undefined);

export const TeacherShiftPreferenceContextProvider = ({ children }: PropsWithChildren) => (
  <Context value={useTeacherShiftPreference()}>{children}</Context>
);

export function useTeacherShiftPreferenceContext() {
  const context = use(Context);
  if (!context) throw new Error('Shift preferences are only known on their screen.');
  return context;
}
