import { getFileExt } from '@/common/files';
import { isIos } from '@/core/appInfo';
import { imageResizer } from '@/platform/imageResizer';
import type { ResizedImage, ResizeOrder } from '@/platform/imageResizer/types';

export interface ResizeRequest extends Partial<ResizeOrder> {
  uri: string;
  /** Metadata never stays: it may tell where a child was photographed. */
  keepMeta?: false;
}

const toAddress = (uri: string) => (isIos && !uri.startsWith('file:') ? `file://${uri}` : uri);

/** Writes a picture anew, as PNG when it is one and as JPEG otherwise. */
export const resizeImage = ({
  uri,
  maxWidth = 100,
  maxHeight = 100,
  format = getFileExt(uri) === 'png' ? 'PNG' : 'JPEG',
  quality = 100,
  rotation = 0,
  outputPath,
  options,
}: ResizeRequest): Promise<ResizedImage> =>
  imageResizer.resize({
    uri: toAddress(uri),
    maxWidth,
    maxHeight,
    format,
    quality,
    rotation,
    outputPath,
    options,
  });

const cover = (uri: string, side: number) =>
  resizeImage({
    uri,
    maxWidth: side,
    maxHeight: side,
    quality: 80,
    options: { mode: 'cover', onlyScaleDown: true },
  });

/** As large as an upload may be: the shorter side has at most 1200 pixels. */
export const compressImage = (uri: string) => cover(uri, 1200);

export const generateThumbnail = (uri: string) => cover(uri, 300);
