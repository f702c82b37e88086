import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    calendar: undefined;
    eventDetail: { eventId: string };
  }
}

/** Also one of the bottom tabs. */
export const CalendarPage = lazyScreen(() =>
  import('./screens/CalendarPage').then(({ CalendarPage }) => CalendarPage),
);

export const CalendarRoutes: RouteEntry[] = [
  { name: 'calendar', component: CalendarPage },
  {
    name: 'eventDetail',
    component: lazyScreen(() =>
      import('./screens/EventDetail').then(({ EventDetail }) => EventDetail),
    ),
  },
];
