export * from './fileTypes';
export { HtmlView, type HtmlViewProps } from './html/HtmlView';
export { FileSelector } from './picking/FileSelector';
export { convertFileObjByImageOrVideo } from './picking/pickedPhoto';
export type {
  FileAction,
  FileOption,
  FileSelectorHandle,
  FileSelectorProps,
} from './picking/types';
export { useActionSheet } from './picking/useActionSheet';
export { useSelectFile } from './picking/useSelectFile';
export { useSelectPhoto } from './picking/useSelectPhoto';
export { useTakePhoto } from './picking/useTakePhoto';
export * from './pictures';
export { LocalFilesSelector } from './selected/LocalFilesSelector';
export { SelectedFile } from './selected/SelectedFile';
export { SelectedFileList } from './selected/SelectedFileList';
export { addingTheme, UploadButton } from './selected/UploadButton';
export { endUpload, isUnderway, toUploadOption } from './selected/uploadOption';
export { UploadProcessContext } from './selected/useUploadProgress';
export { useAppendableFiles } from './selected/useAppendableFiles';
export { DOUBLE_TAP, useOnce } from './selected/useOnce';
export { MAX_ATTACHMENTS_SIZE, validateAppendFiles } from './selected/validateAppendFiles';
export * from './storage';
export type * from './types';
export { useOpenFile } from './useOpenFile';
export { renderIndicator } from './viewers/renderIndicator';
export { renderLoading } from './viewers/renderLoading';
