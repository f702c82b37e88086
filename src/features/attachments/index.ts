export { AttachmentSource } from './types';
export { AttactmentsOperation } from './AttactmentsOperation';
export { Attachment, type AttachmentProps } from './Attachment';
export { openAttachment } from './openAttachment';
export type { AttachmentRecord, TaskAttachment } from './types';
export { useAttachmentEditing } from './useAttachmentEditing';
export { useConfirmSave } from './useConfirmSave';
export { useMixinAttachments } from './mutations';
export { useTaskAttachments } from './useTaskAttachments';
