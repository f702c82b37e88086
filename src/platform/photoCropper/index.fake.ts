import { imageResizer } from '../imageResizer';
import type { CropPhoto } from './types';

/** Keeps the whole photo. */
export const cropPhoto: CropPhoto = ({ path, side, quality }) =>
  imageResizer.crop({
    uri: path,
    area: { left: 0, top: 0, width: 1, height: 1 },
    size: { width: side, height: side },
    quality: quality * 100,
  });

export const PhotoCropperHost = () => null;
