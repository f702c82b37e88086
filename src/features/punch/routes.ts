import type { PunchWay } from '@/common/constant';
import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import type { PunchKid } from './types';

declare module '@/core/navigation' {
  interface Routes {
    punch: undefined;
    /** The kiosk at the door, in one of its two forms. */
    punchPublic: { punchMethod: PunchWay };
    punchAdd: { kid: PunchKid };
  }
}

export const PunchRoutes: RouteEntry[] = [
  {
    name: 'punch',
    component: lazyScreen(() => import('./screens/Punch').then(({ Punch }) => Punch)),
  },
  {
    name: 'punchPublic',
    component: lazyScreen(() =>
      import('./screens/PunchPublic').then(({ PunchPublic }) => PunchPublic),
    ),
  },
  {
    name: 'punchAdd',
    component: lazyScreen(() => import('./screens/PunchAdd').then(({ PunchAdd }) => PunchAdd)),
  },
];
