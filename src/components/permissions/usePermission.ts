import { useAlert } from '@/components/alerts';
import { isAndroid, isIos } from '@/core/appInfo';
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
  : isAndroid
    ? i18nKeys.PERMISSION_PUNCH_QR_CODE_CAMERA_ACCESS_DENIED_ANDROID
    : i18nKeys.PERMISSION_BROWSER;

export function usePermission() {
  const alert = useAlert();

  /** After a refusal only the settings of the device can help, or those of the browser, which the user must find. */
  const alertAndOpenSetting = ({
    title,
    message = CAMERA_REFUSED,
    noBtnText = i18nKeys.QK_CANCEL,
    yesBtnText = i18nKeys.PERMISSION_SETTING,
    onCancelPress,
    onOkPress,
  }: SettingAlertOptions = {}) => {
    const { openSettings } = links;
    const close = () => onCancelPress?.();
    if (!openSettings) {
      const buttons = [{ text: i18nKeys.QK_OK, onPress: close }];
      alert({ title, message: i18nKeys.PERMISSION_BROWSER, buttons });
      return;
    }
    const open = () => {
      onOkPress?.();
      void openSettings();
    };
    const buttons = [
      { text: noBtnText, style: 'cancel' as const, onPress: close },
      { text: yesBtnText, onPress: open },
    ];
    alert({ title, message, buttons });
  };

  return { isIOS: isIos, isAvailable, request, alertAndOpenSetting, handlePermissionStatusRecord };
}
