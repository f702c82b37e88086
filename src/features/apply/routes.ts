import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    apply: undefined;
    applyRecord: { recordId: number };
    /** The application of a kid; one for a whole period is opened by its own id. */
    applySnap: { id: number; isDaySnap: boolean };
    applySnapUpdate: { id: number; isDaySnap: boolean };
    applySnapProxy: { groupId: number; recordId: number; usedDay: string };
    applyReply: {
      recordId: number;
      snapIdList: number[];
      kidList: { kidName: string; kidId: number }[];
      usedDay: string;
      recordName: string;
    };
  }
}

export const ApplyRoutes: RouteEntry[] = [
  {
    name: 'apply',
    component: lazyScreen(() =>
      import('./screens/ApplyCalendar/ApplyCalendar').then(({ ApplyCalendar }) => ApplyCalendar),
    ),
  },
  {
    name: 'applyRecord',
    component: lazyScreen(() =>
      import('./screens/ApplyRecord/ApplyRecord').then(({ ApplyRecord }) => ApplyRecord),
    ),
  },
  {
    name: 'applySnap',
    component: lazyScreen(() => import('./screens/ApplySnap').then(({ ApplySnap }) => ApplySnap)),
  },
  {
    name: 'applySnapUpdate',
    component: lazyScreen(() =>
      import('./screens/ApplySnapUpdate').then(({ ApplySnapUpdate }) => ApplySnapUpdate),
    ),
  },
  {
    name: 'applySnapProxy',
    component: lazyScreen(() =>
      import('./screens/ApplySnapProxy').then(({ ApplySnapProxy }) => ApplySnapProxy),
    ),
  },
  {
    name: 'applyReply',
    component: lazyScreen(() =>
      import('./screens/ApplyReply').then(({ ApplyReply }) => ApplyReply),
    ),
  },
];
