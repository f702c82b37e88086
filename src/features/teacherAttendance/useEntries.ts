import { getDateStr, getFirstAndLastCalendarDay, getFirstAndLastMonthDay } from '@/common/dates';
import { useSelector } from '@/core/store';
import { useTeacherAttendance } from './queries';
import type { AttendanceEntry, TeacherAttendanceMaps } from './types';

/** What the work table shows of a month: of its calendar page, or of the month alone. */
export function useMonthAttendance(monthDate: Date, isWholePage: boolean) {
  const kinds = useSelector((state) => state.teacherAttendanceCapsule.selected);
  const { firstDay, lastDay } = isWholePage
    ? getFirstAndLastCalendarDay(monthDate, true)
    : getFirstAndLastMonthDay(monthDate);
  return useTeacherAttendance({
    startDate: getDateStr(firstDay),
    endDate: getDateStr(lastDay),
    showShift: kinds.includes('shift'),
    showPunch: kinds.includes('punch'),
    showApply: kinds.includes('apply'),
  });
}

/** The entries of a day: shifts, punches, and applications with the newest first. */
export function procAttendanceOneDayData(
  { attendanceMap, shiftPatternMap, applySettingMap, punchSetting }: TeacherAttendanceMaps,
  day: string,
): AttendanceEntry[] {
  const group = attendanceMap?.get(day);
  if (!group) return [];
  const applications = group.applyList.toSorted((a, b) =>
    a.applyDate < b.applyDate ? 1 : a.applyDate > b.applyDate ? -1 : 0,
  );
  return [
    ...group.shiftList.map((data) => ({ type: 'shift', data, setting: shiftPatternMap }) as const),
    ...group.punchList.map((data) => ({ type: 'punch', data, setting: punchSetting }) as const),
    ...applications.map((data) => ({ type: 'apply', data, setting: applySettingMap }) as const),
  ];
}

/** Everything of one day, whatever the table's filter says. */
export function useDayData(day: string) {
  const all = { showShift: true, showPunch: true, showApply: true };
  const { data, ...query } = useTeacherAttendance({ startDate: day, endDate: day, ...all });
  return { ...query, dataList: procAttendanceOneDayData(data, day) };
}

export interface AttendanceListRow {
  day: string;
  data: AttendanceEntry;
  isFirstItemOfGroup?: boolean;
}

/** The entries of a month, its last day first. */
export function useListData(monthDate: Date) {
  const { data, ...query } = useMonthAttendance(monthDate, false);
  const days = [...(data.attendanceMap?.keys() ?? [])].toSorted().toReversed();
  const dataList = days.flatMap((day) =>
    procAttendanceOneDayData(data, day).map((entry, index): AttendanceListRow => {
      return { day, data: entry, ...(index === 0 && { isFirstItemOfGroup: true }) };
    }),
  );
  return { ...query, dataList };
}
