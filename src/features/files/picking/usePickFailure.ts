import { useAlert } from '@/components/alerts';
import { CAMERA_REFUSED, usePermission } from '@/components/permissions';
import { isIos } from '@/core/appInfo';
import { useAlertError } from '@/core/errors';
import { i18nKeys } from '@/i18n';
import { PickFailure } from '@/platform/pickFailure';

/** Where the user has to give the right that a source needs. */
export const refusals = {
  camera: CAMERA_REFUSED,
  library: isIos
    ? i18nKeys.PERMISSION_PHOTO_ACCESS_DENIED_IOS
    : i18nKeys.PERMISSION_PHOTO_ACCESS_DENIED_ANDROID,
};

type ErrorCallback = (error: unknown) => void;

/** Tells why nothing was chosen; only what nobody expects goes to the caller. */
export function usePickFailure(refusal: string, errorCallback?: ErrorCallback): ErrorCallback {
  const alert = useAlert();
  const { alertAndOpenSetting } = usePermission();
  const alertError = useAlertError();

  return (error) => {
    const code = error instanceof PickFailure ? error.code : undefined;
    if (code === 'cancelled') return;
    if (code === 'refused') {
      alertAndOpenSetting({ message: refusal, yesBtnText: i18nKeys.QK_SETTING });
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
