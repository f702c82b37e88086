import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import type { AnyMomentImage, AnyMomentVideo } from './types';

export type MomentTab = 'Sended' | 'Draft';

declare module '@/core/navigation' {
  interface Routes {
    /** A new time shows the tab again, also when the user has left it since. */
    moment: { initTab: MomentTab; timeUpdateInitTab?: number } | undefined;
    momentDetail: { momentId: string };
    /** With the first photos or the video of a new moment, or to change a draft. */
    momentUpsert: { images?: AnyMomentImage[]; videos?: AnyMomentVideo[]; draftId?: string };
  }
}

export const MomentDetail = lazyScreen(() =>
  import('./screens/MomentDetail').then(({ MomentDetail }) => MomentDetail),
);

export const MomentRoutes: RouteEntry[] = [
  {
    name: 'moment',
    component: lazyScreen(() => import('./screens/Moment').then(({ Moment }) => Moment)),
  },
  { name: 'momentDetail', component: MomentDetail },
  {
    name: 'momentUpsert',
    component: lazyScreen(() =>
      import('./screens/MomentUpsert').then(({ MomentUpsert }) => MomentUpsert),
    ),
  },
];
