import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    teacherPunch: undefined;
  }
}

export const TeacherPunchRoutes: RouteEntry[] = [
  {
    name: 'teacherPunch',
    component: lazyScreen(() =>
      import('./screens/TeacherPunch').then(({ TeacherPunch }) => TeacherPunch),
    ),
  },
];
