import { createDialogLine } from '../dialogLine';
import type { ResizedImage } from '../imageResizer/types';
import { PickFailure } from '../pickFailure';
import type { CropPhoto, CropRequest } from './types';

export interface OpenCropper extends CropRequest {
  id: number;
  /** Closes the cropper; without a picture as by the cancel button. */
  end(result?: Promise<ResizedImage>): void;
}

let lastId = 0;
export const line = createDialogLine<OpenCropper>();

export const cropPhoto: CropPhoto = (request) =>
  new Promise((resolve, reject) => {
    lastId += 1;
    const cropper: OpenCropper = {
      ...request,
      id: lastId,
      end(result) {
        if (!line.close(cropper)) return;
        if (result) resolve(result);
        else reject(new PickFailure('cancelled'));
      },
    };
    line.add(cropper);
  });
