import type { TeacherLeaveType } from '@/common/constant';
import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import type { TeacherApplyDetail, TeacherApplySettingEx } from '@/core/records/staffApplications';

/** A form opens empty, for a day ("yyyy-MM-dd") or today, or with the application to be changed. */
type UpsertParams<New = object> =
  | ({ setting: TeacherApplySettingEx; day?: string; detail?: undefined } & New)
  | { setting: TeacherApplySettingEx; day?: undefined; detail: TeacherApplyDetail };

declare module '@/core/navigation' {
  interface Routes {
    teacherAttendance: undefined;
    teacherWorkDay: { day: string };
    teacherLeaveApplyPanel: { day?: string } | undefined;
    teacherLeaveApplyUpsert: UpsertParams<{ typeId: number; type: TeacherLeaveType }>;
    teacherPunchApplyUpsert: UpsertParams;
    teacherOvertimeApplyUpsert: UpsertParams;
    teacherApplyDetail: { applyId: number; title: string };
  }
}

export const TeacherAttendanceRoutes: RouteEntry[] = [
  {
    name: 'teacherAttendance',
    component: lazyScreen(() =>
      import('./screens/TeacherAttendance').then((it) => it.TeacherAttendance),
    ),
  },
  {
    name: 'teacherWorkDay',
    component: lazyScreen(() => import('./screens/WorkDay').then(({ WorkDay }) => WorkDay)),
  },
  {
    name: 'teacherLeaveApplyPanel',
    component: lazyScreen(() =>
      import('./screens/LeaveApplyPanel').then((it) => it.LeaveApplyPanel),
    ),
  },
  {
    name: 'teacherLeaveApplyUpsert',
    component: lazyScreen(() =>
      import('./screens/LeaveApplyUpsert').then((it) => it.LeaveApplyUpsert),
    ),
  },
  {
    name: 'teacherPunchApplyUpsert',
    component: lazyScreen(() =>
      import('./screens/PunchApplyUpsert').then((it) => it.PunchApplyUpsert),
    ),
  },
  {
    name: 'teacherOvertimeApplyUpsert',
    component: lazyScreen(() =>
      import('./screens/OvertimeApplyUpsert').then((it) => it.OvertimeApplyUpsert),
    ),
  },
  {
    name: 'teacherApplyDetail',
    // A pressed notification leaves another one as it is, with the form that may stand above it.
    getId: ({ params }) => JSON.stringify(params && 'applyId' in params && params.applyId),
    component: lazyScreen(() => import('./screens/ApplyDetail').then((it) => it.ApplyDetail)),
  },
];
