import { service } from '@/core/http';
import type {
  TeacherAdmitHistoryItem,
  TeacherAdmitItem,
  TeacherAdmitListQuery,
  TeacherAdmitResult,
} from './types';

const teacher = service('teacherV2');

export const getTeacherApplyList = (query: TeacherAdmitListQuery) =>
  teacher.search<TeacherAdmitItem[]>('teacher-admit/zt/list', query);

interface Approval {
  teacherAdmitIds: number[];
  remark: string;
}

/** One result for each. Not sent twice: the second time might count for the next step. */
export async function approve(approval: Approval): Promise<TeacherAdmitResult[]> {
  const { data } = await teacher.reply.post<{ data?: TeacherAdmitResult[] | null }>(
    'teacher-admit/zt/approve',
    approval,
    { once: true },
  );
  return data ?? [];
}

export const reject = (rejection: { teacherAdmitId: number; remark: string }) =>
  teacher.reply.post<TeacherAdmitResult>('teacher-admit/zt/reject', rejection, { once: true });

/** Nothing when it is gone, or is not for the approver to see. */
export const getTeacherApplyItem = (admitId: number) =>
  teacher.get<TeacherAdmitItem | null>(`teacher-admit/zt/${admitId}`);

export const getAdmitHistory = (admitId: number) =>
  teacher.get<TeacherAdmitHistoryItem[]>(`teacher-admit/zt/history/${admitId}`);
