import type { PickedFile, UploadOption, UploadProgress } from '../types';

export const toUploadOption = (
  { loadedBytes, totalBytes, targetUrl }: UploadProgress,
  { fileName }: PickedFile,
): UploadOption => ({
  fileName,
  url: targetUrl,
  progress: loadedBytes,
  total: totalBytes,
  percentProgress: totalBytes > 0 ? loadedBytes / totalBytes : 0,
  uploadFailed: false,
});

export const endUpload = (option: UploadOption, isStored: boolean): UploadOption => ({
  ...option,
  percentProgress: isStored ? 1 : option.percentProgress,
  uploadFailed: !isStored,
});

/** Whether a file is still on its way into the storage. */
export const isUnderway = (option?: UploadOption): boolean =>
  option !== undefined && !option.uploadFailed && option.percentProgress < 1;
