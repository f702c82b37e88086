import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import { DarkPlaceholder } from './viewers/DarkPlaceholder';

declare module '@/core/navigation' {
  interface Routes {
    pdfViewer: {
      uri: string;
      fileName: string;
      /** Whether a copy that the device has kept will do. */
      cache: boolean;
      /** Tried before the user is asked. */
      password?: string;
    };
    imageViewer: { images: { url: string; name?: string }[]; initImageIndex?: number };
    videoPlayer: {
      url: string;
      /** The poster picture. */
      thumb?: string;
    };
  }
}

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
