import { configureStore, Tuple } from '@reduxjs/toolkit';
import { keepBiometricCredential } from './biometricCredential';
import { rootReducer } from './rootReducer';

/** Without the developer tools, since an action may carry a password. */
export const store = configureStore({
  reducer: rootReducer,
  middleware: () => new Tuple(keepBiometricCredential),
  devTools: false,
});
