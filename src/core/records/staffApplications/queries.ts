import { useEffect } from 'react';
import { TeacherApplyPatternStatus } from '@/common/constant';
import { type DateLike, getFiscalYear } from '@/common/dates';
import { Refusal } from '@/core/http';
import {
  noCacheQueryKeys,
  queryClient,
  type QueryKey,
  queryKeys,
  useQuery,
  useQueryWithCache,
} from '@/core/query';
import { useTeacherQuery, useTeacherWorksSettingQuery } from '@/core/teacher';
import { getRemainHoliday, getTeacherApplySettingList } from './api';
import { buildTeacherApplySettingEx, mapById } from './settings';
import type {
  RemainHolidayInfo,
  RemainHolidayQuery,
  TeacherApplyParts,
  TeacherApplySetting,
} from './types';

const cachedKeys = queryKeys.teacherAttendance;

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
export function useNewerList(
  list: readonly { id: number }[] | undefined,
  ids: number[],
  key: QueryKey,
) {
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

/** After a refusal because the institution has a leave type no more. */
export function renewLeaveTypes() {
  const queryKey = queryKeys.teacherAttendance.getTeacherWorksSetting.toKey();
  void queryClient.invalidateQueries({ queryKey });
}

async function readRemainHoliday(query: RemainHolidayQuery): Promise<RemainHolidayInfo | null> {
  try {
    return await getRemainHoliday(query);
  } catch (error) {
    if (!(error instanceof Refusal) || error.msgKey !== 'LEAVE_TYPE_NOT_FOUND') throw error;
    renewLeaveTypes();
    return null;
  }
}

interface Leave {
  leaveDate: DateLike;
  /** With 0 nothing is asked. */
  leaveTypeId: number;
  /** The application being edited. */
  leaveApplyId?: number;
}

/** What the signed-in teacher has left of a type of leave in the fiscal year of the day. */
export function useRemainHoliday({ leaveDate, leaveTypeId, leaveApplyId }: Leave) {
  const { data: teacher } = useTeacherQuery();
  const query: RemainHolidayQuery = {
    teacherId: teacher?.id ?? 0,
    leaveTypeId,
    leaveDateYear: getFiscalYear(leaveDate),
    applyId: leaveApplyId,
  };
  return useQuery(
    noCacheQueryKeys.teacherAttendance.getRemainHoliday.toKeyWithArgs(query),
    () => readRemainHoliday(query),
    { enabled: leaveTypeId !== 0 && teacher !== undefined },
  );
}
