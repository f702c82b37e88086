export type { QKCloudImage, QKCloudTag, QKCloudVideo } from './album/types';
export { AttachmentSource } from './attachments/AttachmentSource';
export type { FileBoxDirectory, FileBoxFile, StorageUsage } from './fileBox/types';
export * from './fileTypes';
export { HtmlView, type HtmlViewProps } from './html/HtmlView';
export type {
  FileAction,
  FileOption,
  FileSelectorHandle,
  FileSelectorProps,
} from './picking/types';
export * from './storage';
export { Attachment, type AttachmentProps } from './strip/Attachment';
export type * from './types';
