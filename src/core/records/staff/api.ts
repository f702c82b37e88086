import { service } from '@/core/http';
import type { InstitutionTeacher, TeacherTeam, TeacherWorksBadgeCount } from './types';

const teacher = service('teacherV2');

/** The institution's staff without withdrawn members and without support accounts. */
export const getTeacherList = () =>
  teacher.search<InstitutionTeacher[]>('teacher-manage/simple-list', {
    includeWithdraw: false,
    includeSupport: false,
    baseDate: null,
  });

export const getTeacherTeamList = () =>
  service('teachingV2').get<TeacherTeam[]>('teacher/team/list');

export const getTeacherWorksBadgeCount = () =>
  teacher.get<TeacherWorksBadgeCount>('teacher-manage/zt/badge');

/** A setting that the server keeps for the teacher; empty when none was ever stored. */
export async function getTeacherOptionAsync<Option>(
  teacherId: number,
  optionKey: string,
): Promise<Option | null | ''> {
  const option = await service('teaching').reply.get<(Option & { value?: string }) | null | ''>(
    `teacherRemoteStorage/${teacherId}/${optionKey}`,
  );
  return option && option.value ? JSON.parse(option.value) : option;
}
