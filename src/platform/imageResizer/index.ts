import { moveAsync } from 'expo-file-system/legacy';
import {
  ImageManipulator,
  type ImageManipulatorContext,
  type ImageRef,
  SaveFormat,
} from 'expo-image-manipulator';
import { fileSize } from '../fileSize';
import { createQueue } from '../queue';
import { scaledSize } from './scaledSize';
import type { ImageResizer, ResizedImage, ResizeOrder } from './types';

const formats = { JPEG: SaveFormat.JPEG, PNG: SaveFormat.PNG, WEBP: SaveFormat.WEBP };

/** Beyond this many times the box, no pixel of a photo is seen in the result, even of a panorama. */
const DECODED_BOXES = 5;

/**
 * Carries the changes out and gives the memory back at once: a picture takes some 50 MB while it is
 * open, and the changes hold one of their own.
 */
async function withPicture<Result>(
  changes: ImageManipulatorContext,
  work: (picture: ImageRef) => Promise<Result>,
): Promise<Result> {
  const picture = await changes.renderAsync().finally(() => changes.release());
  try {
    return await work(picture);
  } finally {
    picture.release();
  }
}

interface SaveOptions extends Pick<ResizeOrder, 'quality' | 'outputPath'> {
  format: keyof typeof formats;
}

const save = (changes: ImageManipulatorContext, { format, quality, outputPath }: SaveOptions) =>
  withPicture(changes, async (result): Promise<ResizedImage> => {
    const options = { format: formats[format], compress: quality / 100 };
    const saved = await result.saveAsync(options);
    const { width, height } = saved;
    const name = saved.uri.split('/').at(-1) ?? '';
    const uri = outputPath ? `${outputPath.replace(/\/$/, '')}/${name}` : saved.uri;
    if (outputPath) await moveAsync({ from: saved.uri, to: uri });
    return { path: uri, uri, name, size: fileSize(uri), width, height };
  });

// A few dozen pictures opened at once would end the app.
const inOrder = createQueue();

export const imageResizer: ImageResizer = {
  resize: (order) =>
    inOrder(() => {
      const { uri, maxWidth, maxHeight, rotation = 0 } = order;
      const bounds = {
        maxWidth: maxWidth * DECODED_BOXES,
        maxHeight: maxHeight * DECODED_BOXES,
      };
      return withPicture(ImageManipulator.manipulate(uri, bounds), (source) => {
        const change = ImageManipulator.manipulate(source).resize(scaledSize(source, order));
        return save(rotation ? change.rotate(rotation) : change, order);
      });
    }),

  crop: ({ uri, area, size, quality }) =>
    inOrder(() =>
      withPicture(ImageManipulator.manipulate(uri), (source) => {
        const part = {
          originX: Math.round(area.left * source.width),
          originY: Math.round(area.top * source.height),
          width: Math.floor(area.width * source.width),
          height: Math.floor(area.height * source.height),
        };
        return save(ImageManipulator.manipulate(source).crop(part).resize(size), {
          format: 'JPEG',
          quality,
        });
      }),
    ),
};
