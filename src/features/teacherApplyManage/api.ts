import { service, unlessGone } from '@/core/http';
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

/** Not to be sent twice: the second time might count for the next step. */
const once = { once: true };

/** One result for each. */
export const approve = async (approval: Approval) =>
  (await teacher.post<TeacherAdmitResult[] | null>('teacher-admit/zt/approve', approval, once)) ??
  [];

export const reject = (rejection: { teacherAdmitId: number; remark: string }) =>
  teacher.post('teacher-admit/zt/reject', rejection, once);

/** Nothing when it is gone, or is not for the approver to see. */
export const getTeacherApplyItem = (admitId: number) =>
  unlessGone(
    teacher.get<TeacherAdmitItem | null>(`teacher-admit/zt/${admitId}`),
    'APPLY_NOT_EXIST',
  );

export const getAdmitHistory = (admitId: number) =>
  teacher.get<TeacherAdmitHistoryItem[]>(`teacher-admit/zt/history/${admitId}`);
