import {
  authenticateAsync,
  AuthenticationType,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
  type LocalAuthenticationError,
} from 'expo-local-authentication';
import { Platform } from 'react-native';
import { BiometricError, type BiometricFailure, type Biometrics } from './types';

const failures: Partial<Record<LocalAuthenticationError, BiometricFailure>> = {
  user_cancel: 'canceled',
  app_cancel: 'canceled',
  system_cancel: 'canceled',
  not_available: 'unavailable',
  not_enrolled: 'unavailable',
  passcode_not_set: 'unavailable',
};

export const biometrics: Biometrics = {
  async getKind() {
    if (!(await isEnrolledAsync())) return null;
    // An Android phone may offer several readers and chooses by itself; its prompt names none.
    if (Platform.OS === 'android') return 'fingerprint';
    const types = await supportedAuthenticationTypesAsync();
    return types.includes(AuthenticationType.FINGERPRINT) ? 'fingerprint' : 'face';
  },
  async authenticate({ reason, title, description, cancelText }) {
    const result = await authenticateAsync({
      promptMessage: Platform.OS === 'android' && title ? title : reason,
      promptSubtitle: title ? reason : undefined,
      promptDescription: description,
      cancelLabel: cancelText,
      fallbackLabel: '',
      disableDeviceFallback: true,
    });
    if (!result.success) {
      throw new BiometricError(failures[result.error] ?? 'failed', result.error);
    }
  },
};

export { BiometricError } from './types';
