import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    leave: undefined;
    leaveUnconfirmed: undefined;
    /** Shows a leave contact, or takes a new one for a day. */
    leaveUpsert: { leaveId?: number; selectedDate?: string } | undefined;
  }
}

export const LeaveUpsert = lazyScreen(() =>
  import('./screens/LeaveUpsert').then(({ LeaveUpsert }) => LeaveUpsert),
);

export const LeaveRoutes: RouteEntry[] = [
  {
    name: 'leave',
    component: lazyScreen(() => import('./screens/LeaveList').then(({ LeaveList }) => LeaveList)),
  },
  {
    name: 'leaveUnconfirmed',
    component: lazyScreen(() =>
      import('./screens/LeaveUnconfirmed').then(({ LeaveUnconfirmed }) => LeaveUnconfirmed),
    ),
  },
  { name: 'leaveUpsert', component: LeaveUpsert },
];
