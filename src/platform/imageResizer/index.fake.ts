import { scaledSize } from './scaledSize';
import type { ImageFormat, ImageResizer, PictureSize, ResizedImage } from './types';

/** The pictures of a test; all others measure 4000 × 3000. */
export const sizes = new Map<string, PictureSize>();

let count = 0;

function write({ width, height }: PictureSize, format: ImageFormat): ResizedImage {
  count += 1;
  const name = `${count}.${format === 'JPEG' ? 'jpg' : format.toLowerCase()}`;
  const uri = `file:///cache/resized/${name}`;
  return { path: uri, uri, name, size: width * height, width, height };
}

export const imageResizer: ImageResizer = {
  resize: async (order) =>
    write(scaledSize(sizes.get(order.uri) ?? { width: 4000, height: 3000 }, order), order.format),
  crop: async ({ size }) => write(size, 'JPEG'),
};
