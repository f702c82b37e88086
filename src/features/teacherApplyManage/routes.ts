import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    teacherApplyManage: undefined;
    teacherAdmitApplyDetail: { admitId: number };
    teacherAdmitHistory: { admitId: number; applicant: string; applyTypeString: string };
  }
}

export const TeacherApplyManageRoutes: RouteEntry[] = [
  {
    name: 'teacherApplyManage',
    component: lazyScreen(() =>
      import('./screens/TeacherApplyManage').then((it) => it.TeacherApplyManage),
    ),
  },
  {
    name: 'teacherAdmitApplyDetail',
    component: lazyScreen(() =>
      import('./screens/AdmitApplyDetail').then((it) => it.AdmitApplyDetail),
    ),
  },
  {
    name: 'teacherAdmitHistory',
    component: lazyScreen(() => import('./screens/AdmitHistory').then((it) => it.AdmitHistory)),
  },
];
