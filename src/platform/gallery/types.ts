import type { ReactElement } from 'react';

export interface GalleryProps {
  images: readonly { url: string; name?: string }[];
  initialIndex: number;
  /** Also called for the first picture. */
  onIndexChange: (index: number) => void;
  /** Drawn while a picture is on its way. */
  loading: ReactElement;
  /** Drawn in place of the picture on show when it did not arrive. */
  renderFailure: (retry: () => void) => ReactElement;
}

export interface GalleryControls {
  /** The gallery on show. */
  props(): GalleryProps;
}
