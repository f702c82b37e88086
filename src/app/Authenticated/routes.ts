import type { RouteEntry, RouteName } from '@/core/navigation';
import { CalendarRoutes } from '@/features/calendar/routes';
import { Demo } from '@/features/demo';
import { QKFileBoxRoutes } from '@/features/files/fileBox/routes';
import { ViewerRoutes } from '@/features/files/routes';
import { HomeRoutes } from '@/features/home/routes';
import { UserRoutes } from '@/features/user/routes';
import { RootTabs } from '../RootTabs';
import { PendingScreen } from './PendingScreen';

/** Screens that do not exist yet. */
const pending: RouteName[] = ['leave', 'teacherFaceRegister'];

export const routes: RouteEntry[] = [
  { name: 'rootTabs', component: RootTabs },
  ...ViewerRoutes,
  ...HomeRoutes,
  ...CalendarRoutes,
  ...UserRoutes,
  ...QKFileBoxRoutes,
  ...pending.map((name) => ({ name, component: PendingScreen })),
  { name: 'demo', component: Demo },
];
