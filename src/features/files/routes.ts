import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import { DarkPlaceholder } from './viewers/DarkPlaceholder';

/** Screens that show a stored file. */
export const ViewerRoutes: RouteEntry[] = [
  {
    name: 'pdfViewer',
    component: lazyScreen(() => import('./screens/PdfViewer').then(({ PdfViewer }) => PdfViewer)),
  },
  {
    name: 'imageViewer',
    component: lazyScreen(() =>
      import('./screens/ImageViewer').then(({ ImageViewer }) => ImageViewer),
    ),
  },
  {
    name: 'videoPlayer',
    component: lazyScreen(
      () => import('./screens/VideoPlayer').then(({ VideoPlayer }) => VideoPlayer),
      DarkPlaceholder,
    ),
  },
];
