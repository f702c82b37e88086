import { lazyScreen } from '@/components/lazyScreen';
import { Overlay } from '@/components/Overlay';
import type { PreviewGalleryProps } from './PreviewGallery';

const PreviewGallery = lazyScreen(() =>
  import('./PreviewGallery').then(({ PreviewGallery }) => PreviewGallery),
);

interface PicturePreviewPageProps extends PreviewGalleryProps {
  visible: boolean;
}

/** Pictures over the whole screen, one by one. */
export const PicturePreviewPage = ({ visible, ...gallery }: PicturePreviewPageProps) => (
  <Overlay fullScreen isVisible={visible} onRequestClose={gallery.onClose}>
    <PreviewGallery {...gallery} />
  </Overlay>
);
