import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import type { PickedFile } from '@/features/files';

declare module '@/core/navigation' {
  interface Routes {
    qKFileBox: undefined;
    qKFileDetail: {
      id: number;
      /** The folder as the user reads it. */
      path: string;
    };
    qKFileUpload: {
      files: PickedFile[];
      /** The folder as the user reads it. */
      path: string;
      directoryId: number;
    };
  }
}

/** Screens of the school file box. */
export const QKFileBoxRoutes: RouteEntry[] = [
  {
    name: 'qKFileBox',
    component: lazyScreen(() => import('./screens/QKFileBox').then(({ QKFileBox }) => QKFileBox)),
  },
  {
    name: 'qKFileDetail',
    component: lazyScreen(() =>
      import('./screens/FileDetail').then(({ FileDetail }) => FileDetail),
    ),
  },
  {
    name: 'qKFileUpload',
    component: lazyScreen(() =>
      import('./screens/FileUpload').then(({ FileUpload }) => FileUpload),
    ),
  },
];
