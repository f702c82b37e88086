import { service } from '@/core/http';
import type { CocKidList, GradesAndCourseTypes } from './types';

const teaching = service('teachingV2');

/**
 * The classes and clubs that the teacher may see, or all of the institution;
 * `includeClassType0` adds the entries that stand for whole grades.
 */
export const getGradesAndCourseTypes = (
  ignoreTeacherPermission = false,
  includeClassType0 = false,
) =>
  teaching.get<GradesAndCourseTypes>(
    `teacher/getGradesAndCourseTypes/${ignoreTeacherPermission}/${includeClassType0}`,
  );

export const getAllKidList = (classIds: number[], clubIds: number[]) =>
  teaching.search<CocKidList>('kid/zt/coc-kids-list', {
    classIds,
    clubIds,
    includeKidOfNotInGrade: false,
  });
