import { type ApiEnvelope, buildUri, demand, FetchClient } from '@/core/http';
import type { InstitutionFunc, PrincipalEntry, TeacherContext, TeacherWorksSetting } from './types';

/** Null when the server knows no context for the teacher. */
export async function getContext(): Promise<TeacherContext | null> {
  const reply = await FetchClient.get<ApiEnvelope<TeacherContext | null>>(
    buildUri('teachingV2', 'teacher/zt/context'),
  );
  const context = reply.data.data ?? null;
  // Only an answer may say that there is none, since that ends the session.
  demand(typeof reply.data === 'object' && typeof context === 'object');
  return context;
}

export async function getInstitutionFuncs(): Promise<InstitutionFunc[]> {
  const reply = await FetchClient.get<ApiEnvelope<InstitutionFunc[]>>(
    buildUri('teachingV2', 'institutionfunc'),
  );
  return reply.data.data;
}

/** The principal of each work year. */
export async function getPrincipalList(institutionId: number): Promise<PrincipalEntry[]> {
  const reply = await FetchClient.get<ApiEnvelope<PrincipalEntry[]>>(
    buildUri('teaching', `institution/getPrincipalList/${institutionId}`),
  );
  return reply.data.data;
}

export async function getTeacherWorksSetting(): Promise<TeacherWorksSetting> {
  const reply = await FetchClient.get<ApiEnvelope<TeacherWorksSetting>>(
    buildUri('teacherV2', 'teacher-works/setting', 'zt'),
  );
  return reply.data.data;
}
