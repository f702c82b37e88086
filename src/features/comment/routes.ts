import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

declare module '@/core/navigation' {
  interface Routes {
    comment: undefined;
    commentDetail: { commentId: number };
  }
}

export const CommentDetail = lazyScreen(() =>
  import('./screens/CommentDetail').then(({ CommentDetail }) => CommentDetail),
);

export const CommentRoutes: RouteEntry[] = [
  {
    name: 'comment',
    component: lazyScreen(() =>
      import('./screens/CommentList').then(({ CommentList }) => CommentList),
    ),
  },
  { name: 'commentDetail', component: CommentDetail },
];
