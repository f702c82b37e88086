import type { ComponentType } from 'react';
import { createDialogLine } from '../dialogLine';
import type { ResizedImage } from '../imageResizer/types';
import { PickFailure } from '../pickFailure';
import type { CropperProps, CropPhoto, OpenCropper } from './types';

let lastId = 0;
export const line = createDialogLine<OpenCropper & { Cropper: ComponentType<CropperProps> }>();

export const cropPhoto: CropPhoto = async (request) => {
  // Here, so that whoever wants the photo learns when the code does not arrive.
  const { Cropper } = await import('./Cropper');
  return new Promise((resolve, reject) => {
    lastId += 1;
    const cropper = {
      ...request,
      Cropper,
      id: lastId,
      end(result?: Promise<ResizedImage>) {
        if (!line.close(cropper)) return;
        if (result) resolve(result);
        else reject(new PickFailure('cancelled'));
      },
    };
    line.add(cropper);
  });
};
