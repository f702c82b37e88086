export interface PictureSize {
  /** Pixels. */
  width: number;
  height: number;
}

export type ImageFormat = 'JPEG' | 'PNG' | 'WEBP';

export interface ResizeMode {
  /** Fit into the box, cover it, or take its very shape. */
  mode?: 'contain' | 'cover' | 'stretch';
  onlyScaleDown?: boolean;
}

export interface ResizeOrder {
  uri: string;
  maxWidth: number;
  maxHeight: number;
  format: ImageFormat;
  /** From 0 to 100. */
  quality: number;
  /** Degrees, clockwise. */
  rotation?: number;
  /** The folder of the new file; browsers have none. */
  outputPath?: string;
  options?: ResizeMode;
}

export interface ResizedImage extends PictureSize {
  /** The new file's address, under both names that callers know it by. */
  path: string;
  uri: string;
  name: string;
  /** Bytes. */
  size: number;
}

export interface CropOrder {
  uri: string;
  /** The part to keep, in shares of the picture's width and height. */
  area: { left: number; top: number; width: number; height: number };
  /** The pixels of the result. */
  size: PictureSize;
  /** From 0 to 100. */
  quality: number;
}

export interface ImageResizer {
  /** Writes a new file without the metadata, which may tell where a child was photographed. */
  resize(order: ResizeOrder): Promise<ResizedImage>;
  /** Writes a part of a picture as a JPEG file. */
  crop(order: CropOrder): Promise<ResizedImage>;
}
