import { useConfirm } from '@/components/alerts';
import type { UploadOption } from '@/features/files';
import { i18nKeys } from '@/i18n';

/** Goes on at once, or after a question when some of the files have not arrived. */
export function useConfirmSave(
  title: string,
  attachments: readonly { uploadOption?: UploadOption }[],
) {
  const confirm = useConfirm(title, i18nKeys.QK_HAS_FAILED_ATTACHMENT_SAVE_CONFIRM_INFO);
  return (save: () => void) => {
    if (attachments.some(({ uploadOption }) => uploadOption?.uploadFailed)) confirm(save);
    else save();
  };
}
