import type { PictureSize, ResizeOrder } from './types';

type Box = Pick<ResizeOrder, 'maxWidth' | 'maxHeight' | 'options'>;

/** How large a picture comes out. */
export function scaledSize(
  source: PictureSize,
  { maxWidth, maxHeight, options }: Box,
): PictureSize {
  const { mode = 'contain', onlyScaleDown = false } = options ?? {};
  const limit = onlyScaleDown ? 1 : Infinity;
  const [byWidth, byHeight] = [maxWidth / source.width, maxHeight / source.height];
  const both = mode === 'cover' ? Math.max(byWidth, byHeight) : Math.min(byWidth, byHeight);
  const scale = (length: number, factor: number) =>
    Math.max(1, Math.round(length * Math.min(factor, limit)));
  return {
    width: scale(source.width, mode === 'stretch' ? byWidth : both),
    height: scale(source.height, mode === 'stretch' ? byHeight : both),
  };
}
