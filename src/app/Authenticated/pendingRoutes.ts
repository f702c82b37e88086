import type { RouteName } from '@/core/navigation';

/** Screens that do not exist yet; each leaves this list with the feature that brings it. */
export const pendingRoutes: RouteName[] = [
  'task',
  'teacherFaceRegister',
  'attendance',
  'bus',
  'notice',
  'moment',
  'punch',
  'comment',
  'health',
  'kid',
  'record',
  'apply',
  'leave',
  'daycare',
  'teacherPunch',
  'teacherAttendance',
  'teacherPunchManage',
  'teacherApplyManage',
  'teacherApplyDetail',
  'teacherShiftPreference',
  'contactBook',
];
