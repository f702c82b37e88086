import type { Middleware } from '@reduxjs/toolkit';
import { crashReports } from '@/platform/crashReports';
import { createQueue } from '@/platform/queue';
import { secureStorage } from '@/platform/secureStorage';
import { type BiometricCredential, biometricsLoginSlice } from './slices';

const ENTRY = 'biometricCredential';
const { setClose, setOpen } = biometricsLoginSlice.actions;
const inOrder = createQueue();

/** Null while biometric sign-in is off. Ask only after the prompt has been passed. */
export async function getBiometricCredential(): Promise<BiometricCredential | null> {
  const text = await inOrder(() => secureStorage.get(ENTRY));
  return text === null ? null : JSON.parse(text);
}

export const removeBiometricCredential = () => inOrder(() => secureStorage.remove(ENTRY));

/** Keeps the credential in step with the switch: it passes the store without entering the state. */
export const keepBiometricCredential: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const result = next(action);
    if (setOpen.match(action)) {
      inOrder(() => secureStorage.set(ENTRY, JSON.stringify(action.payload))).catch((error) => {
        crashReports.log(`biometric credential: not kept, ${String(error)}`);
        // Without its credential the switch must not say that it is on.
        dispatch(setClose());
      });
    }
    if (setClose.match(action)) {
      removeBiometricCredential().catch((error) => {
        crashReports.log(`biometric credential: not removed, ${String(error)}`);
      });
    }
    return result;
  };
