import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import type { CocKidList, GradesAndCourseTypes } from './types';

/**
 * The classes and clubs that the teacher may see, or all of the institution;
 * `includeClassType0` adds the entries that stand for whole grades.
 */
export async function getGradesAndCourseTypes(
  ignoreTeacherPermission = false,
  includeClassType0 = false,
): Promise<GradesAndCourseTypes> {
  const reply = await FetchClient.get<ApiEnvelope<GradesAndCourseTypes>>(
    buildUri(
      'teachingV2',
      `teacher/getGradesAndCourseTypes/${ignoreTeacherPermission}/${includeClassType0}`,
    ),
  );
  return reply.data.data;
}

export async function getAllKidList(classIds: number[], clubIds: number[]): Promise<CocKidList> {
  const reply = await FetchClient.post<ApiEnvelope<CocKidList>>(
    buildUri('teachingV2', 'kid/zt/coc-kids-list'),
    { classIds, clubIds, includeKidOfNotInGrade: false },
  );
  return reply.data.data;
}
