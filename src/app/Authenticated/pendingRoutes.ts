import type { RouteName } from '@/core/navigation';

interface PendingRoutes {
  teacherFaceRegister: undefined;
  apply: undefined;
  daycare: undefined;
  teacherPunch: undefined;
  teacherAttendance: undefined;
  teacherPunchManage: undefined;
  teacherApplyManage: undefined;
  teacherApplyDetail: undefined;
  teacherShiftPreference: undefined;
  applyRecord: { recordId: number };
}

declare module '@/core/navigation' {
  interface Routes extends PendingRoutes {
    rootTabs: { screen: RouteName } | undefined;
    demo: undefined;
  }
}

/** Screens that do not exist yet; each leaves both lists with the feature that brings it. */
export const pendingRoutes: (keyof PendingRoutes)[] = [
  'teacherFaceRegister',
  'apply',
  'daycare',
  'teacherPunch',
  'teacherAttendance',
  'teacherPunchManage',
  'teacherApplyManage',
  'teacherApplyDetail',
  'teacherShiftPreference',
  'applyRecord',
];
