import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

export const HomeRoutes: RouteEntry[] = [
  {
    name: 'home',
    component: lazyScreen(() => import('./screens/Home').then(({ Home }) => Home)),
  },
  {
    name: 'menuCenter',
    component: lazyScreen(() =>
      import('./screens/MenuCenter').then(({ MenuCenter }) => MenuCenter),
    ),
  },
];
