import { service, unlessGone } from '@/core/http';
import type {
  RemainHolidayQuery,
  RemainHolidayInfo,
  TeacherApplyDetail,
  TeacherApplyInput,
  TeacherApplyParts,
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

/** Not to be sent again after a time-out: what has been filed or withdrawn is refused the second time. */
const once = { once: true };

export const createTeacherApply = (input: TeacherApplyInput) =>
  teacher.post('teacher-apply/zt', input, once);

export const editTeacherApply = ({ id, input }: { id: number; input: TeacherApplyParts }) =>
  teacher.put(`teacher-apply/zt/${id}`, input);

export const deleteTeacherApply = (id: number) => teacher.delete(`teacher-apply/zt/${id}`, once);

export const forceDeleteTeacherApply = (id: number) =>
  teacher.delete(`teacher-apply/zt/force/${id}`, once);

/** Nothing when it is gone, or is not for the teacher to see. */
export const getTeacherApplyDetail = (id: number) =>
  unlessGone(teacher.get<TeacherApplyDetail | null>(`teacher-apply/zt/${id}`), 'APPLY_NOT_FOUND');

export const getRemainHoliday = (query: RemainHolidayQuery) =>
  teacher.search<RemainHolidayInfo | null>('teacher-leave/zt/remain-holiday', query);
