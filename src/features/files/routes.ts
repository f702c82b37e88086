import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import { DarkPlaceholder } from './viewers/DarkPlaceholder';

/** Screens that show a stored file. */
export const ViewerRoutes: RouteEntry[] = [
  {
    name: 'pdfViewer',
    component: lazyScreen(() => import('./viewers/PdfViewer').then(({ PdfViewer }) => PdfViewer)),
  },
  {
    name: 'imageViewer',
    component: lazyScreen(() =>
      import('./viewers/ImageViewer').then(({ ImageViewer }) => ImageViewer),
    ),
  },
  {
    name: 'videoPlayer',
    component: lazyScreen(
      () => import('./viewers/VideoPlayer').then(({ VideoPlayer }) => VideoPlayer),
      DarkPlaceholder,
    ),
  },
];
