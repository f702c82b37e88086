import type { RouteEntry } from '@/core/navigation';
import { CalendarPage } from '@/features/calendar/routes';
import { Chat } from '@/features/chat/routes';
import { Home } from '@/features/home/routes';
import { Task } from '@/features/task/routes';
import { User } from '@/features/user/routes';

/** The bottom tabs in their order. */
export const RootTabsRoutes: RouteEntry[] = [
  { name: 'home', component: Home },
  { name: 'calendar', component: CalendarPage },
  { name: 'chat', component: Chat },
  { name: 'task', component: Task },
  { name: 'user', component: User },
];
