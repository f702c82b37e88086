import { i18nKeys } from '@/i18n';
import { useAlert } from './useAlert';

/** Asks before something is lost: "cancel" does nothing, "OK" goes on. */
export function useConfirm(
  title?: string,
  defaultMessage: string = i18nKeys.QK_MSG_GO_BACK_CONFIRM,
) {
  const alert = useAlert();
  return (onOk: () => void, message = defaultMessage) =>
    alert({
      title,
      message,
      buttons: [
        { text: i18nKeys.QK_CANCEL, style: 'cancel' },
        { text: i18nKeys.QK_OK, onPress: () => onOk() },
      ],
    });
}
