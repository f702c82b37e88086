import { imageResizer } from '../imageResizer';
import type { DevicePhoto } from './types';

const ANY_SIZE = 100_000;

/** Phones keep photos in formats that other devices cannot show. */
export async function toJpeg(photo: DevicePhoto, quality: number): Promise<DevicePhoto> {
  const { path, size, width, height } = await imageResizer.resize({
    uri: photo.path,
    maxWidth: ANY_SIZE,
    maxHeight: ANY_SIZE,
    format: 'JPEG',
    quality: quality * 100,
    options: { onlyScaleDown: true },
  });
  return { ...photo, path, size, width, height, mime: 'image/jpeg' };
}
