import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';
import { keepLongValues } from './split';
import type { SecureStorage } from './types';

// A push message can start the app while the phone is locked, and the session must be readable then.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStorage: SecureStorage = keepLongValues({
  get: (entry) => getItemAsync(entry, options),
  set: (entry, value) => setItemAsync(entry, value, options),
  remove: (entry) => deleteItemAsync(entry, options),
});
