import { type HolidayMap, useHolidayMapQuery } from '@/components/calendar';
import { getApplyAdmitStatusColor } from '@/components/staffApplications';
import { adjustOpacity } from '@/components/tokens';
import { CALENDAR_COLOR } from '@/features/calendar';
import type { AttendanceEntry, TeacherAttendanceMaps } from '../../types';
import { type CoreInfo, useBuildCoreInfo } from '../../useBuildCoreInfo';
import { procAttendanceOneDayData, useMonthAttendance } from '../../useEntries';

/** One thing in the cell of a day. */
export interface CalendarChip {
  type: 'holiday' | AttendanceEntry['type'];
  title: string;
  fgColor: string;
  bgColor: string;
  borderColor?: string;
  /** Tells that an application is not approved. */
  badgeColor?: string;
}

function toChip(entry: AttendanceEntry, { name, color }: CoreInfo): CalendarChip {
  const chip = { type: entry.type, title: name, fgColor: color, bgColor: adjustOpacity(color) };
  if (entry.type === 'punch') return chip;
  const badgeColor =
    entry.type === 'apply' ? getApplyAdmitStatusColor(entry.data.admitStatus, true) : undefined;
  return { ...chip, borderColor: color, badgeColor };
}

/** What the calendar shows, day by day; holidays stand first. */
function buildChips(
  holidays: HolidayMap | undefined,
  attendance: TeacherAttendanceMaps,
  describe: (entry: AttendanceEntry) => CoreInfo,
): ReadonlyMap<string, CalendarChip[]> {
  const { fore: fgColor, back: bgColor } = CALENDAR_COLOR.holiday;
  const days = new Map<string, CalendarChip[]>();
  for (const [day, { name: title }] of holidays ?? []) {
    days.set(day, [{ type: 'holiday', title, fgColor, bgColor }]);
  }
  for (const day of attendance.attendanceMap?.keys() ?? []) {
    const chips = procAttendanceOneDayData(attendance, day).map((entry) =>
      toChip(entry, describe(entry)),
    );
    days.set(day, [...(days.get(day) ?? []), ...chips]);
  }
  return days;
}

export function useCalendarData(monthDate: Date) {
  const holidays = useHolidayMapQuery();
  const { data, refetch, isLoading, isFetching, error } = useMonthAttendance(monthDate, true);
  const describe = useBuildCoreInfo('calendar');
  return {
    dataMap: buildChips(holidays.data, data, describe),
    isFetching: isLoading || isFetching || holidays.isFetching,
    error,
    refetch,
  };
}
