import { i18nKeys } from '@/i18n';
import { useAlert } from './useAlert';

/** Asks before something is lost or sent: "cancel" does nothing, unless `onCancel` is given; "OK" goes on. */
export function useConfirm(
  title?: string,
  defaultMessage: string = i18nKeys.QK_MSG_GO_BACK_CONFIRM,
  okText: string = i18nKeys.QK_OK,
) {
  const alert = useAlert();
  return (onOk: () => void, message = defaultMessage, onCancel?: () => void) =>
    alert({
      title,
      message,
      buttons: [
        { text: i18nKeys.QK_CANCEL, style: 'cancel', onPress: () => onCancel?.() },
        { text: okText, onPress: () => onOk() },
      ],
    });
}
