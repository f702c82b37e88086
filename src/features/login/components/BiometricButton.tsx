import { useAlert } from '@/components/alerts';
import { getBiometricCredential } from '@/core/store';
import {
  isBiometricFailure,
  useBiometricsOption,
  useDeviceBiometrics,
  useRequestTouchId,
} from '@/features/account';
import { i18nKeys } from '@/i18n';
import { keyboard } from '@/platform/keyboard';
import { TextButton } from './TextButton';

interface BiometricButtonProps {
  isSigningIn: boolean;
  onSignIn: (credentials: { email: string; password: string }) => void;
}

/** Releases the stored password by finger or face, where that has been turned on. */
export function BiometricButton({ isSigningIn, onSignIn }: BiometricButtonProps) {
  const isOpened = useBiometricsOption();
  const { isSupport, supportedType } = useDeviceBiometrics();
  const requestTouchId = useRequestTouchId();
  const alert = useAlert();
  if (!isOpened || !isSupport) return null;

  const isFace = supportedType === 'face';
  const title = isFace ? i18nKeys.TOUCH_LOGIN_FACE : i18nKeys.TOUCH_LOGIN_FINGERPRINT;

  async function signIn() {
    if (isSigningIn) return;
    keyboard.dismiss();
    try {
      await requestTouchId(title);
      const credential = await getBiometricCredential();
      onSignIn({
        email: credential?.touchIdEmail ?? '',
        password: credential?.touchIdPassword ?? '',
      });
    } catch (error) {
      if (isBiometricFailure(error, 'canceled')) return;
      alert({ message: i18nKeys.TOUCH_LOGIN_LOGIN_WITH_FINGERPRINT_FAILURE });
    }
  }
  return (
    <TextButton icon={isFace ? 'face-id' : 'd-touch'} title={title} onPress={() => void signIn()} />
  );
}
