import { useAlert } from '@/components/alerts';
import { isIos } from '@/core/appInfo';
import { i18nKeys } from '@/i18n';
import { links } from '@/platform/links';
import { isAvailable, request } from './request';
import { handlePermissionStatusRecord } from './statusSummary';

export interface SettingAlertOptions {
  title?: string;
  message?: string;
  noBtnText?: string;
  yesBtnText?: string;
  onCancelPress?: () => void;
  /** Runs before the settings open. */
  onOkPress?: () => void;
}

/** Where the user has to allow the camera. */
export const CAMERA_REFUSED = isIos
  ? i18nKeys.PERMISSION_PUNCH_QR_CODE_CAMERA_ACCESS_DENIED_IOS
  : i18nKeys.PERMISSION_PUNCH_QR_CODE_CAMERA_ACCESS_DENIED_ANDROID;

export function usePermission() {
  const alert = useAlert();

  /** After a refusal only the settings of the device can help. */
  const alertAndOpenSetting = ({
    title,
    message = CAMERA_REFUSED,
    noBtnText = i18nKeys.QK_CANCEL,
    yesBtnText = i18nKeys.PERMISSION_SETTING,
    onCancelPress,
    onOkPress,
  }: SettingAlertOptions = {}) =>
    alert({
      title,
      message,
      buttons: [
        { text: noBtnText, style: 'cancel', onPress: () => onCancelPress?.() },
        {
          text: yesBtnText,
          onPress: () => {
            onOkPress?.();
            void links.openSettings();
          },
        },
      ],
    });

  return { isIOS: isIos, isAvailable, request, alertAndOpenSetting, handlePermissionStatusRecord };
}
