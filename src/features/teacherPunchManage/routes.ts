import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    /** The staff's station, on which a locked device starts. */
    teacherPunchManage: undefined;
    teacherPunchRecord: undefined;
  }
}

export const TeacherPunchManageRoutes: RouteEntry[] = [
  {
    name: 'teacherPunchManage',
    component: lazyScreen(() =>
      import('./screens/TeacherPunchManage').then(({ TeacherPunchManage }) => TeacherPunchManage),
    ),
  },
  {
    name: 'teacherPunchRecord',
    component: lazyScreen(() =>
      import('./screens/TeacherPunchRecord').then(({ TeacherPunchRecord }) => TeacherPunchRecord),
    ),
  },
];
