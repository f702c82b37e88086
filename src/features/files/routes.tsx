import { View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';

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

const DarkPlaceholder = () => (
  <View style={{ flex: 1, justifyContent: 'center', backgroundColor: 'black' }}>
    <ActivityIndicator color="white" size={40} />
  </View>
);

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
