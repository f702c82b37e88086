import type { RouteEntry } from '@/core/navigation';
import { Home } from '@/features/home/routes';
import { PendingScreen } from '../Authenticated/PendingScreen';

/** The bottom tabs in their order. */
export const RootTabsRoutes: RouteEntry[] = [
  { name: 'home', component: Home },
  { name: 'calendar', component: PendingScreen },
  { name: 'chat', component: PendingScreen },
  { name: 'task', component: PendingScreen },
  { name: 'user', component: PendingScreen },
];
