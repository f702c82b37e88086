import { useState } from 'react';
import { useAlert } from '@/components/alerts';
import { usePermission } from '@/components/permissions';
import {
  type BiometricCredential,
  biometricsLoginSlice,
  getBiometricCredential,
  store,
  useDispatch,
} from '@/core/store';
import {
  isBiometricFailure,
  PasswordConfirm,
  useBiometricsOption,
  useDeviceBiometrics,
  useRequestTouchId,
  useUserEmail,
} from '@/features/account';
import { i18nKeys } from '@/i18n';

/** Turns biometric sign-in on; rejects when the device does not keep the credential. */
async function open(credential: BiometricCredential) {
  store.dispatch(biometricsLoginSlice.actions.setOpen(credential));
  if (!(await getBiometricCredential())) throw new Error('The credential was not kept.');
}

/** The switch that turns biometric sign-in on and off, with the dialog that its screen places. */
export function useTouchLogin() {
  const email = useUserEmail();
  const dispatch = useDispatch();
  const alert = useAlert();
  const { alertAndOpenSetting } = usePermission();
  const requestTouchId = useRequestTouchId();
  const { isSupport, supportedType } = useDeviceBiometrics();
  const [biometricsOption, setBiometricsOption] = useState(useBiometricsOption());
  const [isAsking, setIsAsking] = useState(false);
  const [password, setPassword] = useState('');
  const isFace = supportedType === 'face';

  function closePassword() {
    setPassword('');
    setIsAsking(false);
  }

  function explain(error: unknown) {
    if (isBiometricFailure(error, 'canceled')) return;
    if (!isBiometricFailure(error, 'unavailable')) {
      alert({
        message: isFace
          ? i18nKeys.TOUCH_LOGIN_LOGIN_WITH_FACE_FAILURE
          : i18nKeys.TOUCH_LOGIN_LOGIN_WITH_FINGERPRINT_FAILURE,
      });
      return;
    }
    alertAndOpenSetting({
      message: i18nKeys.TOUCH_LOGIN_TOUCH_ID_NO_ACCSEE,
      yesBtnText: i18nKeys.QK_SETTING,
    });
  }

  async function turnOn() {
    closePassword();
    try {
      await requestTouchId(
        isFace
          ? i18nKeys.TOUCH_LOGIN_OPTION_OPEN_GRANT_MSG_FACE
          : i18nKeys.TOUCH_LOGIN_OPTION_OPEN_GRANT_MSG_TOUCH,
      );
      await open({ touchIdEmail: email, touchIdPassword: password });
      alert({
        title: i18nKeys.TOUCH_LOGIN_OPTION_OPEN_GRANT_TITLE,
        message: i18nKeys.TOUCH_LOGIN_OPTION_OPEN_GRANT_SUCCESS,
      });
    } catch (error) {
      setBiometricsOption(false);
      explain(error);
    }
  }

  function switchBiometricsOption() {
    setBiometricsOption(!biometricsOption);
    if (!biometricsOption) {
      setIsAsking(true);
      return;
    }
    alert({
      title: i18nKeys.TOUCH_LOGIN_FINGERPRINT,
      message: i18nKeys.TOUCH_LOGIN_OPTION_CLOSE,
      buttons: [
        { text: i18nKeys.QK_CANCEL, style: 'cancel', onPress: () => setBiometricsOption(true) },
        {
          text: i18nKeys.QK_OK,
          onPress: () => void dispatch(biometricsLoginSlice.actions.setClose()),
        },
      ],
    });
  }

  const passwordConfirm = (
    <PasswordConfirm
      visible={isAsking}
      email={email}
      password={password}
      setPassword={setPassword}
      passwordValidCallback={() => void turnOn()}
      cancelCallback={() => {
        closePassword();
        setBiometricsOption(false);
      }}
    />
  );
  return {
    isSupportBiometrics: isSupport,
    supportBiometricsType: supportedType,
    biometricsOption,
    switchBiometricsOption,
    passwordConfirm,
  };
}
