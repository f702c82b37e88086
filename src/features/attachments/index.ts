export { AttachmentSource } from './AttachmentSource';
export { AttactmentsOperation } from './AttactmentsOperation';
export { Attachment, type AttachmentProps } from './Attachment';
export { openAttachment } from './openAttachment';
export type { AttachmentRecord, TaskAttachment } from './types';
export { useAttachmentEditing } from './useAttachmentEditing';
export { useMixinAttachments } from './useMixinAttachments';
export {
  type AttachmentsAction,
  convertTaskAttachmentToVersion2,
  useTaskAttachments,
} from './useTaskAttachments';
