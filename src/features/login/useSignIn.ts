import { useAlert } from '@/components/alerts';
import { useAlertError } from '@/core/errors';
import { isRequestError } from '@/core/http';
import { useUnAuthNavigation } from '@/core/navigation';
import type { UserProfile } from '@/core/session';
import { biometricsLoginSlice, emailSlice, store, useDispatch } from '@/core/store';
import { updateLoginStatus, useDeviceBiometrics, useRequestTouchId } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { type SignInRequest, useSignInRequest } from './mutations';
import { useProcessUserInfo } from './useProcessUserInfo';

const { setClose, setHasSetOption, setOpen } = biometricsLoginSlice.actions;

interface SignInHandlers {
  onSettled: () => void;
  /** The user has read what went wrong. */
  onRetry: () => void;
}

/** The sign-in with all that may follow it, from the first offers to the choice of an institution. */
export function useSignIn({ onSettled, onRetry }: SignInHandlers) {
  const dispatch = useDispatch();
  const navigation = useUnAuthNavigation();
  const alert = useAlert();
  const alertError = useAlertError();
  const processUserInfo = useProcessUserInfo();
  const { isSupport, supportedType } = useDeviceBiometrics();
  const requestTouchId = useRequestTouchId();

  /** Made once in the life of an installation; later the switch of the settings serves. */
  async function offerBiometrics({ email, password }: SignInRequest) {
    if (isSupport && !store.getState().biometricsLogin.hasSetOption) {
      try {
        await requestTouchId(
          supportedType === 'face'
            ? i18nKeys.TOUCH_LOGIN_OPTION_OPEN_GRANT_MSG_FACE
            : i18nKeys.TOUCH_LOGIN_OPTION_OPEN_GRANT_MSG_TOUCH,
        );
        dispatch(setOpen({ touchIdEmail: email, touchIdPassword: password }));
      } catch {
        // Who declines the offer has signed in all the same.
      }
    }
    dispatch(setHasSetOption());
  }

  function offerNewPassword(profile: UserProfile) {
    alert({
      title: i18nKeys.LOGIN_NEED_CHANGE_PASSWORD_TITLE,
      message: i18nKeys.LOGIN_NEED_CHANGE_PASSWORD_BODY,
      buttons: [
        {
          text: i18nKeys.LOGIN_TEXT_NEED_CHANGE_PASSWORD_BTN_CANCEL,
          style: 'cancel',
          onPress: () => processUserInfo(profile),
        },
        {
          text: i18nKeys.LOGIN_TEXT_NEED_CHANGE_PASSWORD_BTN_OK,
          onPress: () =>
            navigation.navigate('unAuthChangePassword', {
              firstLogin: true,
              userProfileFromLogin: profile,
            }),
        },
      ],
      options: { cancelable: false },
    });
    // Without this mark the offer only comes once more.
    updateLoginStatus().catch(() => {});
  }

  return useSignInRequest({
    async onSuccess(profile, request) {
      if (request.isLoginByInput) {
        dispatch(emailSlice.actions.set(request.email));
        await offerBiometrics(request);
      }
      if (profile.registryMode === 1 && profile.firstLogin === 1) offerNewPassword(profile);
      else processUserInfo(profile);
    },
    onError(error, { email, isLoginByInput }) {
      const response = isRequestError(error) ? error.response : undefined;
      const err = response?.data?.err;
      const isRefused = err === 'ACCOUNT_NOT_AVAILABLE' || err === 'ACCOUNT_NOT_ACTIVED';
      if (isRefused && !isLoginByInput) {
        dispatch(setClose());
        alert({ message: i18nKeys.TOUCH_LOGIN_PHONE_BIOMETRICS_LOGIN_IN_INVALID_ERROR });
      } else if (err === 'ACCOUNT_NOT_AVAILABLE') {
        navigation.navigate('notAvailable');
      } else if (err === 'ACCOUNT_NOT_ACTIVED') {
        navigation.navigate('beforeActive', { email });
      } else {
        alertError({
          error,
          buttons: [{ text: i18nKeys.QK_OK, onPress: onRetry }],
          defaultErrorMessage: i18nKeys.QK_SERVER_UNREACHABLE,
        });
      }
    },
    onSettled,
  });
}
