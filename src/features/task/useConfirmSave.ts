import { useConfirm } from '@/components/alerts';
import type { TaskAttachment } from '@/features/attachments';
import { i18nKeys } from '@/i18n';

/** Goes on at once, or after a question when some of the files have not arrived. */
export function useConfirmSave(attachments: readonly TaskAttachment[]) {
  const confirm = useConfirm(i18nKeys.QK_TASK, i18nKeys.QK_HAS_FAILED_ATTACHMENT_SAVE_CONFIRM_INFO);
  return (save: () => void) => {
    if (attachments.some(({ uploadOption }) => uploadOption?.uploadFailed)) confirm(save);
    else save();
  };
}
