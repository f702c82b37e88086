import type { Dispatch } from 'react';
import { AzureStorageModule } from '@/common/blobs';
import { i18nKeys } from '@/i18n';
import type { TaskAttachment } from './types';
import { useAttachmentEditing } from './useAttachmentEditing';

/** What the form of a task or a reply has to understand. */
export type AttachmentsAction =
  | {
      type: 'setAttachments';
      payload: TaskAttachment[] | ((current: TaskAttachment[]) => TaskAttachment[]);
    }
  /** Kept as `fileOperating`: while files are on their way, the form must not be saved. */
  | { type: 'setFileOperating'; payload: boolean };

interface TaskAttachmentsOptions {
  attachments: readonly TaskAttachment[];
  dispatch: Dispatch<AttachmentsAction>;
}

/** Opens as documents of the storage; older ones were kept elsewhere. */
export const convertTaskAttachmentToVersion2 = (attachment: TaskAttachment): TaskAttachment => ({
  ...attachment,
  version: 2,
});

/** The attachments of a task or a reply under edit. */
export const useTaskAttachments = ({ attachments, dispatch }: TaskAttachmentsOptions) =>
  useAttachmentEditing({
    title: i18nKeys.QK_TASK,
    module: AzureStorageModule.task,
    attachments,
    setAttachments: (payload) => dispatch({ type: 'setAttachments', payload }),
    toAttachment: ({ name, url, size }) =>
      convertTaskAttachmentToVersion2({ FileName: name, Url: url, size }),
  });
