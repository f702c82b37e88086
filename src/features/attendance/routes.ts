import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    attendance: undefined;
    /** `day` is an instant of the local day, in ISO 8601. */
    dayAttendance: { classId: number; day: string };
  }
}

export const DayAttendance = lazyScreen(() =>
  import('./screens/DayAttendance').then(({ DayAttendance }) => DayAttendance),
);

export const AttendanceRoutes: RouteEntry[] = [
  {
    name: 'attendance',
    component: lazyScreen(() =>
      import('./screens/Attendance').then(({ Attendance }) => Attendance),
    ),
  },
  { name: 'dayAttendance', component: DayAttendance },
];
