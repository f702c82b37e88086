import { createContext, use, useState, type PropsWithChildren } from 'react';
import { countMonths, getDateStr } from '@/common/dates';
import { useHolidayMapQuery } from '@/components/calendar';
import { useToday } from '@/core/hooks';
import { useTeacherWorksSettingQuery } from '@/core/teacher';
import {
  findLeaveSetting,
  useNewerLeaveTypes,
  useTeacherApplySettingListExQuery,
} from '@/features/teacherAttendance';
import { buildDataMap } from './calendarItems';
import { TeacherShiftPreferenceStatus } from './constants';
import { usePreferenceQuery } from './queries';
import { getDefaultMonthDate, isOverDeadline } from './rules';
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
  const { data: applySettings } = useTeacherApplySettingListExQuery();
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
  const { resetDayInput, ...dayInput } = useDayInput(currentRecord);

  return {
    ...dayInput,
    monthDate,
    yearMonth,
    shiftPreferenceDeadline,
    shiftPreferenceDeadlineDescription,
    isOverDeadline: isOver,
    dataMap: buildDataMap(holidays.data, preferenceDetailList, leaveTypes),
    holidayMap: holidays.data,
    preferenceStatus: preferenceStatus ?? TeacherShiftPreferenceStatus.NotCreated,
    preferenceDetailList,
    currentRecord,
    applySetting: findLeaveSetting(applySettings),
    /** Its days look empty then. */
    isUnknown: month.isError && !month.data,
    isLoading: month.isFetching || holidays.isFetching || works.isFetching,
    shiftBatchInputModalVisible,
    shiftInputModalVisible,

    /** The calendar may report late, after a day of the month has been pressed. */
    handleMonthChange: (monthStart: Date) =>
      setMonthDate((shown) => (countMonths(shown, monthStart) === 0 ? shown : monthStart)),
    handlePressDay(day: Date) {
      if (countMonths(monthDate, day) !== 0) return;
      setMonthDate(day);
      const record = findDay(getDateStr(day));
      if (isOver && !record) return;
      const isOpen = preferenceStatus !== TeacherShiftPreferenceStatus.Submitted;
      if (isOpen || record?.applyLeave?.leaveApplyId || record?.preferenceTime?.id) {
        resetDayInput();
        setInputVisible(true);
      }
    },
    handleRefresh() {
      void works.refetch();
      void month.refetch();
    },
    handleBatchInputPress() {
      // What has not loaded keeps the sheet from being confirmed.
      if (!holidays.data) void holidays.refetch();
      if (!month.data) void month.refetch();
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
