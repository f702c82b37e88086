import { useAlert } from '@/components/alerts';
import type { TaskAttachment } from '@/features/attachments';
import { i18nKeys } from '@/i18n';

/** Goes on at once, or after a question when some of the files have not arrived. */
export function useConfirmSave(attachments: readonly TaskAttachment[]) {
  const alert = useAlert();
  return (save: () => void) => {
    if (!attachments.some(({ uploadOption }) => uploadOption?.uploadFailed)) {
      save();
      return;
    }
    alert({
      title: i18nKeys.QK_TASK,
      message: i18nKeys.QK_HAS_FAILED_ATTACHMENT_SAVE_CONFIRM_INFO,
      buttons: [
        { text: i18nKeys.QK_CANCEL, style: 'cancel' },
        { text: i18nKeys.QK_OK, onPress: save },
      ],
    });
  };
}
