import { configureStore, Tuple } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';
import { keepBiometricCredential } from './biometricCredential';
import { rootReducer } from './rootReducer';

// Freezing every new value costs time on old phones.
setAutoFreeze(false);

/** Without the developer tools, since an action may carry a password. */
export const store = configureStore({
  reducer: rootReducer,
  middleware: () => new Tuple(keepBiometricCredential),
  devTools: false,
});
