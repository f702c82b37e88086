import { useAlert } from '@/components/alerts';
import { i18nKeys } from '@/i18n';

interface ConfirmOptions {
  /** A text key. */
  message?: string;
  onOk?: () => void;
  onCancel?: () => void;
}

export function useConfirmForNotice() {
  const alert = useAlert();
  return ({ message = i18nKeys.NOTICE_SEND_CONFIRM, onOk, onCancel }: ConfirmOptions) =>
    alert({
      title: i18nKeys.QK_NOTICE,
      message,
      buttons: [
        { text: i18nKeys.QK_CANCEL, style: 'cancel', onPress: () => onCancel?.() },
        { text: i18nKeys.QK_OK, onPress: () => onOk?.() },
      ],
    });
}
