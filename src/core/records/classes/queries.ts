import { useEffect } from 'react';
import { getFiscalYear } from '@/common/dates';
import { useToday } from '@/core/hooks';
import { queryKeys, useQueryWithCache } from '@/core/query';
import { getAllKidList, getGradesAndCourseTypes } from './api';
import { buildGradesAndCourseTypes } from './buildGradesAndCourseTypes';
import type { CocItem, CocKidList, GradesAndCourseTypes } from './types';

interface GradesOptions<T> {
  /** All of the institution, not only what the teacher may see. */
  ignoreTeacherPermission?: boolean;
  /** Adds the entries that stand for whole grades. */
  includeClassType0?: boolean;
  select?: (grades: GradesAndCourseTypes) => T;
}

export function useGradesAndCourseTypeQuery<T = GradesAndCourseTypes>({
  ignoreTeacherPermission = false,
  includeClassType0 = false,
  select,
}: GradesOptions<T> = {}) {
  const query = useQueryWithCache(
    queryKeys.gradesAndCourseTypes.toKeyWithArgs(ignoreTeacherPermission, includeClassType0),
    () => getGradesAndCourseTypes(ignoreTeacherPermission, includeClassType0),
    { select },
  );
  const { dataUpdatedAt, refetch } = query;
  const year = getFiscalYear(useToday());
  useEffect(() => {
    // On 1 April there are other classes, also for a screen that has stood open since the evening.
    if (dataUpdatedAt > 0 && getFiscalYear(dataUpdatedAt) !== year)
      void refetch({ cancelRefetch: false });
  }, [dataUpdatedAt, refetch, year]);
  return query;
}

function selectCocList(grades: GradesAndCourseTypes): CocItem[] {
  const { classes, clubs } = buildGradesAndCourseTypes(grades);
  return [...classes, ...clubs];
}

/** The classes, then the clubs. */
export function useCocListQuery(ignoreTeacherPermission = false, includeClassType0 = false) {
  return useGradesAndCourseTypeQuery({
    ignoreTeacherPermission,
    includeClassType0,
    select: selectCocList,
  });
}

interface AllKidsOptions<T> {
  classIds: number[];
  clubIds: number[];
  select?: (kids: CocKidList) => T;
}

/** The kids of classes and clubs; asks for nothing while there is neither. */
export function useAllKidsQuery<T = CocKidList>({ classIds, clubIds, select }: AllKidsOptions<T>) {
  return useQueryWithCache(
    queryKeys.allKids.toKeyWithArgs(classIds, clubIds),
    () => getAllKidList(classIds, clubIds),
    { select, enabled: classIds.length > 0 || clubIds.length > 0 },
  );
}
