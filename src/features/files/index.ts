export { addQKCloudVideo, batchAddQKCloudImage } from './album/api';
export { IMAGE_MAX_COUNT, VIDEO_MAX_COUNT } from './album/limits';
export type { QKCloudImage, QKCloudTag, QKCloudVideo } from './album/types';
export { AttachmentSource } from './attachments/AttachmentSource';
export { FileBoxSelector, type FileBoxSelectorProps } from './fileBox/picker/FileBoxSelector';
export type { FileBoxDirectory, FileBoxFile, StorageUsage } from './fileBox/types';
export { useStorageUsageQuery } from './fileBox/usage/useStorageUsageQuery';
export * from './fileTypes';
export { HtmlView, type HtmlViewProps } from './html/HtmlView';
export type {
  FileAction,
  FileOption,
  FileSelectorHandle,
  FileSelectorProps,
} from './picking/types';
export { FileSelector } from './picking/FileSelector';
export { convertFileObjByImageOrVideo } from './picking/pickedPhoto';
export { useActionSheet } from './picking/useActionSheet';
export { useSelectFile } from './picking/useSelectFile';
export { useSelectPhoto } from './picking/useSelectPhoto';
export { useTakePhoto } from './picking/useTakePhoto';
export * from './pictures';
export * from './storage';
export { Attachment, type AttachmentProps } from './strip/Attachment';
export type * from './types';
