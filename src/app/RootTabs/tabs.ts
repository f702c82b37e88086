import type { RouteEntry } from '@/core/navigation';
import { CalendarPage } from '@/features/calendar/routes';
import { Home } from '@/features/home/routes';
import { User } from '@/features/user/routes';
import { PendingScreen } from '../Authenticated/PendingScreen';

/** The bottom tabs in their order. */
export const RootTabsRoutes: RouteEntry[] = [
  { name: 'home', component: Home },
  { name: 'calendar', component: CalendarPage },
  { name: 'chat', component: PendingScreen },
  { name: 'task', component: PendingScreen },
  { name: 'user', component: User },
];
