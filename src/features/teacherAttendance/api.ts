import { service } from '@/core/http';
import type {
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
