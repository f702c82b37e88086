import type { Image } from 'react-native-nitro-image';
import type { Box, Size } from './faces';
import { getSharpness } from './getSharpness';

export interface FacePicture {
  /** A PNG file. */
  file: ArrayBuffer;
  sharpness: number;
}

/** A face with hair and chin is that much larger than the box around it. */
const MARGIN = 1.5;
/** Sharpness is measured in pictures of one size, for it depends on that. */
const PROBE = 160;

/** The square of a picture that holds the face, which stands in the box of the camera's view. */
export function getFaceSquare(picture: Size, view: Size, box: Box) {
  'worklet';
  // The view is filled with the middle of the picture.
  const scale = Math.max(view.width / picture.width, view.height / picture.height);
  const wanted = (Math.max(box.width, box.height) * MARGIN) / scale;
  const side = Math.floor(Math.min(wanted, picture.width, picture.height));
  const place = (middle: number, viewLength: number, length: number) => {
    const start = (middle - viewLength / 2) / scale + length / 2 - side / 2;
    return Math.round(Math.min(Math.max(start, 0), length - side));
  };
  return {
    left: place(box.x + box.width / 2, view.width, picture.width),
    top: place(box.y + box.height / 2, view.height, picture.height),
    side,
  };
}

interface CutOptions {
  view: Size;
  /** The length of a side of the resulting square. */
  size: number;
}

export function cutFace(picture: Image, box: Box, { view, size }: CutOptions) {
  'worklet';
  const { left, top, side } = getFaceSquare(picture, view, box);
  const face = picture.crop(left, top, left + side, top + side);
  return {
    file: face.resize(size, size).toEncodedImageData('png').buffer,
    sharpness: getSharpness(face.resize(PROBE, PROBE).toRawPixelData()),
  } satisfies FacePicture;
}
