import type { RouteEntry, RouteName } from '@/core/navigation';
import { Demo } from '@/features/demo';
import { HomeRoutes } from '@/features/home/routes';
import { RootTabs } from '../RootTabs';
import { PendingScreen } from './PendingScreen';

/** Screens that do not exist yet. */
const pending: RouteName[] = ['leave'];

export const routes: RouteEntry[] = [
  { name: 'rootTabs', component: RootTabs },
  ...HomeRoutes,
  ...pending.map((name) => ({ name, component: PendingScreen })),
  { name: 'demo', component: Demo },
];
