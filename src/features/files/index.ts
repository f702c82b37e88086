export { addQKCloudVideo, batchAddQKCloudImage } from './album/api';
export { IMAGE_MAX_COUNT, VIDEO_MAX_COUNT } from './album/limits';
export type { QKCloudImage, QKCloudTag, QKCloudVideo } from './album/types';
export { AttachmentSource } from './attachments/AttachmentSource';
export { AttactmentsOperation } from './attachments/AttactmentsOperation';
export { useAttachmentEditing } from './attachments/useAttachmentEditing';
export { useMixinAttachments } from './attachments/useMixinAttachments';
export {
  type AttachmentsAction,
  convertTaskAttachmentToVersion2,
  useTaskAttachments,
} from './attachments/useTaskAttachments';
export { MAX_ATTACHMENTS_SIZE, validateAppendFiles } from './attachments/validateAppendFiles';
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
export { LocalFilesSelector } from './selected/LocalFilesSelector';
export { SelectedFileList } from './selected/SelectedFileList';
export { isUnderway } from './selected/uploadOption';
export * from './storage';
export { Attachment, type AttachmentProps } from './strip/Attachment';
export type * from './types';
export { renderIndicator } from './viewers/renderIndicator';
export { renderLoading } from './viewers/renderLoading';
