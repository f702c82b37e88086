import { useEffect } from 'react';
import { TeacherApplyPatternStatus } from '@/common/constant';
import {
  noCacheQueryKeys,
  queryClient,
  queryKeys,
  type QueryKey,
  useQuery,
  useQueryWithCache,
} from '@/core/query';
import { useTeacherWorksSettingQuery } from '@/core/teacher';
import {
  getTeacherApplySettingList,
  getTeacherAttendance,
  getTeacherShiftDailyComments,
  getTeacherShiftPatterns,
} from './api';
import { fillShiftDailyComments, groupByDate } from './attendance';
import { buildTeacherApplySettingEx, mapById } from './lookups';
import type {
  TeacherApplyParts,
  TeacherApplySetting,
  TeacherAttendanceMaps,
  TeacherAttendanceParams,
} from './types';

const cachedKeys = queryKeys.teacherAttendance;
const keys = noCacheQueryKeys.teacherAttendance;

export const useTeacherShiftPatternsQuery = () =>
  useQueryWithCache(cachedKeys.getTeacherShiftPatterns.toKeyWithArgs(true), () =>
    getTeacherShiftPatterns(true),
  );

export const useTeacherApplySettingListQuery = <T = TeacherApplySetting[]>(
  select?: (settings: TeacherApplySetting[]) => T,
) =>
  useQueryWithCache(cachedKeys.getTeacherApplySettingList.toKey(), getTeacherApplySettingList, {
    select,
  });

/** What the institution has set for leave is part of its works setting. */
export const useTeacherLeaveSettingQuery = () => useTeacherWorksSettingQuery();

/** The institution's applications, public or not, with what their forms need. */
export function useTeacherApplySettingListExQuery() {
  const settings = useTeacherApplySettingListQuery();
  const works = useTeacherLeaveSettingQuery();
  const leave = works.data && {
    dailyWorkMinutes: works.data.dailyWorkMinutes,
    leaveTypeMap: mapById(works.data.leaveTypes),
  };
  return {
    data: leave && settings.data?.map((setting) => buildTeacherApplySettingEx(setting, leave)),
    isFetching: settings.isFetching || works.isFetching,
    isFetched: settings.isFetched && works.isFetched,
    error: settings.error ?? works.error,
    /** Asks again for what is missing. */
    refetch() {
      for (const query of [settings, works]) if (!query.data) void query.refetch();
    },
  };
}

/** Those that staff may file now. */
export function useTeacherEnabledApplySettingListExQuery() {
  const { data, isFetching } = useTeacherApplySettingListExQuery();
  return {
    data: data?.filter(({ status }) => status === TeacherApplyPatternStatus.IsPublic),
    isFetching,
  };
}

/** Whatever was once missing from a list, by the list's key and its id. */
const asked = new Set<string>();

/**
 * Loads a list anew that lacks something on show, which may be newer than the list. It is done once for
 * each: what was deleted is missing from the new list too.
 */
function useNewerList(list: readonly { id: number }[] | undefined, ids: number[], key: QueryKey) {
  useEffect(() => {
    if (!list) return;
    const known = new Set(list.map(({ id }) => id));
    const missing = ids
      .filter((id) => !known.has(id))
      .map((id) => JSON.stringify([key, id]))
      .filter((name) => !asked.has(name));
    if (missing.length === 0) return;
    for (const name of missing) asked.add(name);
    void queryClient.invalidateQueries({ queryKey: key });
  }, [list, ids, key]);
}

/** For every screen that names the leave types of applications. */
export function useNewerLeaveTypes(applications: readonly TeacherApplyParts[] = []) {
  const { data } = useTeacherLeaveSettingQuery();
  const ids = applications.flatMap(({ leaveApply }) => leaveApply?.leaveTypeId ?? []);
  useNewerList(data?.leaveTypes, ids, cachedKeys.getTeacherWorksSetting.toKey());
}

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
  const { isFetching, isRefetching, isSuccess, isError, error } = attendance;
  const isLoading = !enabled || attendance.isLoading;
  return { data, refetch, isLoading, isFetching, isRefetching, isSuccess, isError, error };
}
