import { photos } from '@/platform/photos';
import type { PickedFile } from '../types';
import { compress, convertFileObjByImageOrVideo } from './pickedPhoto';
import { refusals, usePickFailure } from './usePickFailure';

interface TakePhotoOptions {
  callback: (photo: PickedFile) => void;
  errorCallback?: (error: unknown) => void;
  /** The camera's own JPEG quality, from 0 to 1. */
  quality?: number;
  isSkipCompressImage?: boolean;
}

export function useTakePhoto({
  callback,
  errorCallback,
  quality = 0.8,
  isSkipCompressImage = false,
}: TakePhotoOptions) {
  const tellFailure = usePickFailure(refusals.camera, errorCallback);

  return async () => {
    try {
      const photo = convertFileObjByImageOrVideo(await photos.take({ quality }));
      callback(isSkipCompressImage ? photo : await compress(photo));
    } catch (error) {
      tellFailure(error);
    }
  };
}
