import { queryKeys, useQueryWithCache } from '@/core/query';
import { useSelector } from '@/core/store';
import { getInstitutionFuncs, getTeacherWorksSetting } from './api';
import type {
  InstitutionFunc,
  TeacherWorksSetting,
  DataRepositoryDetail,
  TeacherContext,
} from './types';
import { useContextQuery } from './useContextQuery';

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

/** The values of one of the institution's named lists. */
export function getDataRepositoryDetails(
  context: Pick<TeacherContext, 'dataRepositories' | 'dataRepositoryDetails'>,
  repositoryName: string,
): DataRepositoryDetail[] {
  const repository = context.dataRepositories.find(({ name }) => name === repositoryName);
  if (!repository) return [];
  return context.dataRepositoryDetails.filter(
    ({ repositoryId, value }) => repositoryId === repository.id && value,
  );
}

export function useDataRepositoryDetailQuery(repositoryName: string) {
  return useContextQuery((context) => getDataRepositoryDetails(context, repositoryName));
}

/**
 * False while the context is not there, and for the moment after a change of the institution in which
 * the cache still holds the data of the former one.
 */
export function useIsContextCurrent(): boolean {
  const institution = useInstitutionBaseInfo();
  const { data: institutionId } = useContextQuery((context) => context.institution.id);
  return institutionId !== undefined && institutionId === institution?.id;
}
