import { useAlert } from '@/components/alerts';
import { isIos } from '@/core/appInfo';
import { useAlertError } from '@/core/errors';
import { i18nKeys } from '@/i18n';
import { links } from '@/platform/links';
import { PickFailure } from '@/platform/pickFailure';

/** Where the user has to give the right that a source needs. */
export const refusals = {
  camera: isIos
    ? i18nKeys.PERMISSION_PUNCH_QR_CODE_CAMERA_ACCESS_DENIED_IOS
    : i18nKeys.PERMISSION_PUNCH_QR_CODE_CAMERA_ACCESS_DENIED_ANDROID,
  library: isIos
    ? i18nKeys.PERMISSION_PHOTO_ACCESS_DENIED_IOS
    : i18nKeys.PERMISSION_PHOTO_ACCESS_DENIED_ANDROID,
};

type ErrorCallback = (error: unknown) => void;

/** Tells why nothing was chosen; only what nobody expects goes to the caller. */
export function usePickFailure(refusal: string, errorCallback?: ErrorCallback): ErrorCallback {
  const alert = useAlert();
  const alertError = useAlertError();

  return (error) => {
    const code = error instanceof PickFailure ? error.code : undefined;
    if (code === 'cancelled') return;
    if (code === 'refused') {
      alert({
        message: refusal,
        buttons: [
          { text: i18nKeys.QK_CANCEL, style: 'cancel' },
          { text: i18nKeys.QK_SETTING, onPress: () => void links.openSettings() },
        ],
      });
    } else if (code === 'noImageData') {
      const message = i18nKeys.FILE_INVALID_IMAGE_SELECTED;
      alert({ message, buttons: [{ text: i18nKeys.QK_OK }] });
    } else if (errorCallback) {
      errorCallback(error);
    } else {
      alertError({ error });
    }
  };
}
