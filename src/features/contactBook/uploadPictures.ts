import { AzureStorageModule } from '@/common/blobs';
import { compressImage, generateThumbnail, type LocalFile, uploadFiles } from '@/features/files';
import type { PictureEntry } from './types';

/** Stores photos with their thumbnails. A photo of which either half fails is left out. */
export async function uploadPictures(photos: readonly LocalFile[]) {
  const thumbnails = await Promise.all(photos.map(({ path }) => generateThumbnail(path)));
  const copies = await Promise.all(photos.map(({ path }) => compressImage(path)));
  const toFiles = (pictures: typeof copies) =>
    pictures.map(({ path, name }) => ({ path, fileName: name }));
  const thumbResults = await uploadFiles(toFiles(thumbnails), AzureStorageModule.contactBook);
  const imageResults = await uploadFiles(toFiles(copies), AzureStorageModule.contactBook);

  const entries: PictureEntry[] = [];
  const errors: unknown[] = [];
  thumbResults.forEach((thumb, index) => {
    const image = imageResults[index];
    if (!thumb.success) errors.push(thumb.error);
    else if (!image?.success) errors.push(image?.error);
    else entries.push({ imageUrl: image.targetUrl, thumbUrl: thumb.targetUrl });
  });
  return { entries, errors };
}
