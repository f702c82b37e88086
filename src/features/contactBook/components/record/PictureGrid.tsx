import { useState } from 'react';
import { Overlay } from '@/components/Overlay';
import type { PictureEntry } from '../../types';
import { ImageGrid } from '../ImageGrid';
import { PreviewGallery, type PreviewGalleryProps } from './PreviewGallery';

interface PicturePreviewPageProps extends PreviewGalleryProps {
  visible: boolean;
}

/** Pictures over the whole screen, one by one. */
export const PicturePreviewPage = ({ visible, ...gallery }: PicturePreviewPageProps) => (
  <Overlay fullScreen isVisible={visible} onRequestClose={gallery.onClose}>
    <PreviewGallery {...gallery} />
  </Overlay>
);

/** The pictures of a record; a press shows them large. */
export function PictureGrid({ pictures }: { pictures: readonly PictureEntry[] }) {
  const [index, setIndex] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  if (pictures.length === 0) return null;
  return (
    <>
      <ImageGrid
        onPress={(pressed) => {
          setIndex(pressed);
          setIsOpen(true);
        }}
        urls={pictures.map(({ thumbUrl }) => thumbUrl)}
      />
      <PicturePreviewPage
        imageUrls={pictures.map(({ imageUrl }) => imageUrl)}
        initIndex={index}
        onClose={() => setIsOpen(false)}
        visible={isOpen}
      />
    </>
  );
}
