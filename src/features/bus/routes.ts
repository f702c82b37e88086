import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import type { BusTag } from '@/core/records/leave';
import type { ToukouennItem } from './types';

declare module '@/core/navigation' {
  interface Routes {
    bus: undefined;
    busLocation: undefined;
    doToukouenn: { kids: ToukouennItem['kid'][]; busId: number; direction: BusTag };
  }
}

export const BusRoutes: RouteEntry[] = [
  { name: 'bus', component: lazyScreen(() => import('./screens/Bus').then((it) => it.Bus)) },
  {
    name: 'busLocation',
    component: lazyScreen(() => import('./screens/BusLocation').then((it) => it.BusLocation)),
  },
  {
    name: 'doToukouenn',
    component: lazyScreen(() => import('./screens/DoToukouenn').then((it) => it.DoToukouenn)),
  },
];
