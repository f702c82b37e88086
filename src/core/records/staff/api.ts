import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import type { InstitutionTeacher, TeacherTeam, TeacherWorksBadgeCount } from './types';

/** The institution's staff without withdrawn members and without support accounts. */
export async function getTeacherList(): Promise<InstitutionTeacher[]> {
  const reply = await FetchClient.post<ApiEnvelope<InstitutionTeacher[]>>(
    buildUri('teacherV2', 'teacher-manage', 'simple-list'),
    { includeWithdraw: false, includeSupport: false, baseDate: null },
  );
  return reply.data.data;
}

export async function getTeacherTeamList(): Promise<TeacherTeam[]> {
  const reply = await FetchClient.get<ApiEnvelope<TeacherTeam[]>>(
    buildUri('teachingV2', 'teacher', 'team', 'list'),
  );
  return reply.data.data;
}

export async function getTeacherWorksBadgeCount(): Promise<TeacherWorksBadgeCount> {
  const reply = await FetchClient.get<ApiEnvelope<TeacherWorksBadgeCount>>(
    buildUri('teacherV2', 'teacher-manage', 'zt', 'badge'),
  );
  return reply.data.data;
}

/** A setting that the server keeps for the teacher; empty when none was ever stored. */
export async function getTeacherOptionAsync<Option>(
  teacherId: number,
  optionKey: string,
): Promise<Option | null | ''> {
  const { data } = await FetchClient.get<(Option & { value?: string }) | null | ''>(
    buildUri('teaching', `teacherRemoteStorage/${teacherId}/${optionKey}`),
  );
  return data && data.value ? JSON.parse(data.value) : data;
}
