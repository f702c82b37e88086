import { AzureStorageModule } from '@/common/blobs';
import { type AttachmentRecord, useAttachmentEditing } from '@/features/attachments';
import { i18nKeys } from '@/i18n';

interface NoticeAttachmentsOptions {
  attachments: readonly AttachmentRecord[];
  setAttachments: (change: (current: AttachmentRecord[]) => AttachmentRecord[]) => void;
}

export function useNoticeAttachments({ attachments, setAttachments }: NoticeAttachmentsOptions) {
  const editing = useAttachmentEditing<AttachmentRecord>({
    title: i18nKeys.QK_NOTICE,
    module: AzureStorageModule.notice,
    attachments,
    setAttachments,
    toAttachment: ({ name: fileName, url, size }) => ({ fileName, url, size }),
  });
  return {
    ...editing,
    removeFile: (index: number) => setAttachments((current) => current.toSpliced(index, 1)),
  };
}
