import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    /** Opens from the "me" tab. */
    teacherFaceRegister: undefined;
  }
}

export const TeacherFaceRoutes: RouteEntry[] = [
  {
    name: 'teacherFaceRegister',
    component: lazyScreen(() =>
      import('./screens/TeacherFaceRegister').then(
        ({ TeacherFaceRegister }) => TeacherFaceRegister,
      ),
    ),
  },
];
