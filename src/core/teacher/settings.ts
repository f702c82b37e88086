import { queryKeys, useQueryWithCache } from '@/core/query';
import { useSelector } from '@/core/store';
import { getInstitutionFuncs, getTeacherWorksSetting } from './api';
import type { InstitutionFunc, TeacherWorksSetting } from './types';

/** The session's institution; null for a moment while signing out. */
export function useInstitutionBaseInfo() {
  return useSelector((state) => state.auth.institution);
}

/** The functions that the institution has switched on, or what the reader makes of them. */
export function useInstitutionFuncQuery<T = InstitutionFunc[]>(
  select?: (functions: InstitutionFunc[]) => T,
) {
  const institution = useInstitutionBaseInfo();
  return useQueryWithCache(
    queryKeys.institutionFunc.toKeyWithArgs(institution?.id),
    getInstitutionFuncs,
    { select },
  );
}

/** Reads out of the functions whether one of them is there. */
export const hasInstitutionFunc = (name: string) => (functions: InstitutionFunc[]) =>
  functions.some(({ functionName }) => functionName === name);

export function useTeacherWorksSettingQuery<T = TeacherWorksSetting>(
  select?: (setting: TeacherWorksSetting) => T,
) {
  return useQueryWithCache(
    queryKeys.teacherAttendance.getTeacherWorksSetting.toKey(),
    getTeacherWorksSetting,
    { select },
  );
}

export function useTeacherPunchSettingQuery() {
  return useTeacherWorksSettingQuery();
}
