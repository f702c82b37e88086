import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    health: undefined;
  }
}

export const HealthRoutes: RouteEntry[] = [
  {
    name: 'health',
    component: lazyScreen(() => import('./screens/Health').then(({ Health }) => Health)),
  },
];
