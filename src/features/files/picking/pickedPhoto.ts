import type { DevicePhoto } from '@/platform/photos/types';
import { parseFileNameFromPath } from '../fileTypes';
import { compressImage } from '../pictures';
import type { PickedFile } from '../types';

export function convertFileObjByImageOrVideo(photo: DevicePhoto): PickedFile {
  const { path, fileName, mime, size, width, height, duration } = photo;
  return {
    path,
    fileName: fileName || parseFileNameFromPath(path),
    mime,
    size,
    width,
    height,
    ...(duration !== undefined && { duration }),
  };
}

export async function compress<Photo extends DevicePhoto | PickedFile>(photo: Photo) {
  const { uri: path, size, width, height } = await compressImage(photo.path);
  return { ...photo, path, size, width, height };
}
