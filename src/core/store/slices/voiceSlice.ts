import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The one speech recogniser and the key of the voice button that uses it. */
interface VoiceState {
  recognizing: boolean;
  recognizeKey: string;
}

const initialState: VoiceState = { recognizing: false, recognizeKey: '' };

export const voiceSlice = createSlice({
  name: 'voice',
  initialState,
  reducers: {
    setRecognizing(state, { payload }: PayloadAction<boolean>) {
      state.recognizing = payload;
    },
    setRecognizeKey(state, { payload }: PayloadAction<string>) {
      state.recognizeKey = payload;
    },
  },
});
