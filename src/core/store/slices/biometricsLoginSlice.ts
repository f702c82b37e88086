import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface BiometricsLoginState {
  /** The offer after a typed sign-in has been made. */
  hasSetOption: boolean;
  isOpened: boolean;
}

/** What a biometric sign-in submits. It is kept in secure storage, never in the state. */
export interface BiometricCredential {
  touchIdEmail: string;
  touchIdPassword: string;
}

const initialState: BiometricsLoginState = { hasSetOption: false, isOpened: false };

export const biometricsLoginSlice = createSlice({
  name: 'biometricsLogin',
  initialState,
  reducers: {
    setHasSetOption(state) {
      state.hasSetOption = true;
    },
    setOpen(state, _credential: PayloadAction<BiometricCredential>) {
      state.isOpened = true;
    },
    setClose(state) {
      state.isOpened = false;
    },
  },
});
