import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import type { NoticeListTabKeyEnum } from './tabs';
import type { NoticeRecord } from './types';

declare module '@/core/navigation' {
  interface Routes {
    /** Shows that tab first. */
    notice: { initTabKey: NoticeListTabKeyEnum } | undefined;
    noticeSearch: { tabKey: NoticeListTabKeyEnum };
    noticeTplSelect: undefined;
    noticeDetail: { noticeId: number };
    noticeReceiveDetail: { noticeDetail: NoticeRecord };
    /** Without an id it writes a new notice. */
    noticeUpsert: { noticeId: number } | undefined;
  }
}

export const NoticeDetail = lazyScreen(() =>
  import('./screens/NoticeDetail').then(({ NoticeDetail }) => NoticeDetail),
);

export const NoticeRoutes: RouteEntry[] = [
  {
    name: 'notice',
    component: lazyScreen(() =>
      import('./screens/NoticeList').then(({ NoticeList }) => NoticeList),
    ),
  },
  {
    name: 'noticeSearch',
    component: lazyScreen(() =>
      import('./screens/NoticeSearch').then(({ NoticeSearch }) => NoticeSearch),
    ),
  },
  {
    name: 'noticeTplSelect',
    component: lazyScreen(() =>
      import('./screens/NoticeTplSelect').then(({ NoticeTplSelect }) => NoticeTplSelect),
    ),
  },
  { name: 'noticeDetail', component: NoticeDetail },
  {
    name: 'noticeReceiveDetail',
    component: lazyScreen(() =>
      import('./screens/NoticeReceiveDetail').then(
        ({ NoticeReceiveDetail }) => NoticeReceiveDetail,
      ),
    ),
  },
  {
    name: 'noticeUpsert',
    component: lazyScreen(() =>
      import('./screens/NoticeUpsert').then(({ NoticeUpsert }) => NoticeUpsert),
    ),
  },
];
