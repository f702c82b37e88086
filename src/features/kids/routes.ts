import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import type { KidDetailRecord } from './types';

declare module '@/core/navigation' {
  interface Routes {
    kid: undefined;
    kidDetail: { kidId: number; currentClassId?: number; currentClubId?: number };
    contact: { kidId: number };
    kidCommunication: { kidId: number };
    /** Shows what the detail has loaded, for the work year. */
    kidClassesDetail: { kid: KidDetailRecord; year: number };
  }
}

export const KidDetail = lazyScreen(() =>
  import('./screens/KidDetail').then(({ KidDetail }) => KidDetail),
);

export const KidsRoutes: RouteEntry[] = [
  {
    name: 'kid',
    component: lazyScreen(() => import('./screens/KidList').then(({ KidList }) => KidList)),
  },
  { name: 'kidDetail', component: KidDetail },
  {
    name: 'contact',
    component: lazyScreen(() => import('./screens/Contact').then(({ Contact }) => Contact)),
  },
  {
    name: 'kidCommunication',
    component: lazyScreen(() =>
      import('./screens/KidCommunication').then(({ KidCommunication }) => KidCommunication),
    ),
  },
  {
    name: 'kidClassesDetail',
    component: lazyScreen(() =>
      import('./screens/KidClassesDetail').then(({ KidClassesDetail }) => KidClassesDetail),
    ),
  },
];
