import type { ResizedImage } from '../imageResizer/types';

export interface CropRequest {
  path: string;
  /** The pixels of each side of the result. */
  side: number;
  /** From 0 to 1. */
  quality: number;
  okText: string;
  cancelText: string;
}

/** Lets the user choose a square of a photo; rejects with a `PickFailure` when the user does not. */
export type CropPhoto = (request: CropRequest) => Promise<ResizedImage>;

export interface OpenCropper extends CropRequest {
  id: number;
  /** Closes the cropper; without a picture as by the cancel button. */
  end(result?: Promise<ResizedImage>): void;
}

export interface CropperProps {
  open: OpenCropper;
}
