import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    home: undefined;
    menuCenter: undefined;
  }
}

/** Also the first of the bottom tabs. */
export const Home = lazyScreen(() => import('./screens/Home').then(({ Home }) => Home));

export const HomeRoutes: RouteEntry[] = [
  { name: 'home', component: Home },
  {
    name: 'menuCenter',
    component: lazyScreen(() =>
      import('./screens/MenuCenter').then(({ MenuCenter }) => MenuCenter),
    ),
  },
];
