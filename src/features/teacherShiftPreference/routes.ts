import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    teacherShiftPreference: undefined;
  }
}

export const TeacherShiftPreferenceRoutes: RouteEntry[] = [
  {
    name: 'teacherShiftPreference',
    component: lazyScreen(() =>
      import('./screens/TeacherShiftPreference').then((it) => it.TeacherShiftPreference),
    ),
  },
];
