import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    record: undefined;
    /** `initDate` is an instant of the local day, in ISO 8601. */
    addRecord: { classId: number; initDate: string };
    editRecord: { recordId: number };
    recordDetail: { recordId: number };
  }
}

export const RecordDetail = lazyScreen(() =>
  import('./screens/RecordDetail').then(({ RecordDetail }) => RecordDetail),
);

export const RecordRoutes: RouteEntry[] = [
  {
    name: 'record',
    component: lazyScreen(() => import('./screens/Record').then(({ Record }) => Record)),
  },
  {
    name: 'addRecord',
    component: lazyScreen(() => import('./screens/AddRecord').then(({ AddRecord }) => AddRecord)),
  },
  {
    name: 'editRecord',
    component: lazyScreen(() =>
      import('./screens/EditRecord').then(({ EditRecord }) => EditRecord),
    ),
  },
  { name: 'recordDetail', component: RecordDetail },
];
