import { useRefreshOnPush } from '@/core/push';
import { noCacheQueryKeys, queryKeys, useQuery, useQueryWithCache } from '@/core/query';
import {
  mapById,
  useNewerLeaveTypes,
  useNewerList,
  useTeacherApplySettingListExQuery,
  useTeacherApplySettingListQuery,
} from '@/core/records/staffApplications';
import { useTeacherWorksSettingQuery } from '@/core/teacher';
import { getTeacherAttendance, getTeacherShiftDailyComments, getTeacherShiftPatterns } from './api';
import { fillShiftDailyComments, groupByDate } from './attendance';
import type { TeacherAttendanceMaps, TeacherAttendanceParams } from './types';

const cachedKeys = queryKeys.teacherAttendance;
const keys = noCacheQueryKeys.teacherAttendance;

/** Whatever a change of an application concerns. */
export const staleKeys = [
  keys.getTeacherAttendance,
  keys.getTeacherApplyDetail,
  keys.getRemainHoliday,
].map((node) => node.toKey());

/** Renews it whenever the service tells of a decision while the screen is open. */
export const useAutoRefreshViaFcm = () => useRefreshOnPush('teacherApply', staleKeys);

export const useTeacherShiftPatternsQuery = () =>
  useQueryWithCache(cachedKeys.getTeacherShiftPatterns.toKeyWithArgs(true), () =>
    getTeacherShiftPatterns(true),
  );

/** The signed-in teacher's shifts, punches and applications, day by day. */
export function useTeacherAttendance(params: TeacherAttendanceParams) {
  const { startDate, endDate } = params;
  const patterns = useTeacherShiftPatternsQuery();
  const works = useTeacherWorksSettingQuery();
  const settings = useTeacherApplySettingListExQuery();
  const remarks = useQuery(
    keys.getTeacherShiftDailyComments.toKeyWithArgs(startDate, endDate),
    () => getTeacherShiftDailyComments(startDate, endDate),
  );
  const lists = [patterns, works, useTeacherApplySettingListQuery(), remarks];
  // Entries without their names would only flicker; a list that failed keeps nobody waiting.
  const enabled = lists.every(({ isFetched }) => isFetched);
  const attendance = useQuery(
    keys.getTeacherAttendance.toKeyWithArgs(params),
    () => getTeacherAttendance(params),
    { enabled, select: groupByDate },
  );

  const groups = Array.from(attendance.data?.values() ?? []);
  useNewerLeaveTypes(groups.flatMap(({ applyList }) => applyList));
  useNewerList(
    patterns.data,
    groups.flatMap(({ shiftList }) => shiftList.flatMap(({ patternId }) => patternId ?? [])),
    cachedKeys.getTeacherShiftPatterns.toKey(),
  );

  const data: TeacherAttendanceMaps = {
    attendanceMap: attendance.data && fillShiftDailyComments(attendance.data, remarks.data),
    shiftPatternMap: mapById(patterns.data),
    applySettingMap: Object.fromEntries(
      settings.data?.map((setting) => [setting.type, setting]) ?? [],
    ),
    punchSetting: works.data,
  };
  /** Lists that failed come along: nothing else would bring their names back. */
  function refetch() {
    for (const list of lists) if (list.isError) void list.refetch();
    return attendance.refetch();
  }
  const { isFetching, isRefetching, isSuccess } = attendance;
  const isLoading = !enabled || attendance.isLoading;
  // One message tells of all that is missing, and leads to one reload.
  const missing = lists.find(({ isLoadingError }) => isLoadingError);
  const { isError, error } = attendance.isError ? attendance : (missing ?? attendance);
  return { data, refetch, isLoading, isFetching, isRefetching, isSuccess, isError, error };
}
