export { deleteByUrls } from './deleteByUrls';
export { getTransferVideoUploadInfo } from './getTransferVideoUploadInfo';
export { getUploadPrepareInfo } from './getUploadPrepareInfo';
export { getAttachmentRedirectUrl, openByAttachment, openByUrl } from './opening';
export type { TransferVideoUploadInfo, UploadFilesOptions, UploadPrepareInfo } from './types';
export { uploadFile, uploadFiles } from './uploadFiles';
