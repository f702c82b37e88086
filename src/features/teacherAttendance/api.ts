import { service } from '@/core/http';
import type {
  RemainHolidayQuery,
  RemainHolidayResult,
  TeacherApplyDetail,
  TeacherApplyInput,
  TeacherApplyParts,
  TeacherApplySaveResult,
  TeacherApplySetting,
  TeacherAttendanceData,
  TeacherAttendanceParams,
  TeacherShiftDailyRemark,
  TeacherShiftPattern,
} from './types';

const teacher = service('teacherV2');

export const getTeacherAttendance = (params: TeacherAttendanceParams) =>
  teacher.search<TeacherAttendanceData>('teacher-attendance-manage/zt', params);

/** With `containStop` also those that are no longer planned with. */
export const getTeacherShiftPatterns = (containStop: boolean) =>
  teacher.search<TeacherShiftPattern[]>('teacher-shift/pattern/zt/list', { containStop });

export const getTeacherShiftDailyComments = (startDate: string, endDate: string) =>
  teacher.search<TeacherShiftDailyRemark[]>('teacher-shift/daily-remark/zt/list', {
    startDate,
    endDate,
  });

export const getTeacherApplySettingList = () =>
  teacher.get<TeacherApplySetting[]>('teacher-apply/setting/zt/list');

// A refusal is an answer of these: whoever asks has its text.
export const createTeacherApply = (input: TeacherApplyInput) =>
  teacher.reply.post<TeacherApplySaveResult>('teacher-apply/zt', input, { once: true });

export const editTeacherApply = ({ id, input }: { id: number; input: TeacherApplyParts }) =>
  teacher.reply.put<TeacherApplySaveResult>(`teacher-apply/zt/${id}`, input);

export const deleteTeacherApply = (id: number) =>
  teacher.reply.delete<TeacherApplySaveResult>(`teacher-apply/zt/${id}`);

export const forceDeleteTeacherApply = (id: number) =>
  teacher.reply.delete<TeacherApplySaveResult>(`teacher-apply/zt/force/${id}`);

/** Nothing when it is gone, or is not for the teacher to see. */
export const getTeacherApplyDetail = (id: number) =>
  teacher.get<TeacherApplyDetail | null>(`teacher-apply/zt/${id}`);

export const getRemainHoliday = (query: RemainHolidayQuery) =>
  teacher.reply.post<RemainHolidayResult>('teacher-leave/zt/remain-holiday', query);
