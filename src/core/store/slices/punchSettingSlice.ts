import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { mergeGiven, type Given } from './mergeGiven';

/** The kids' check-in kiosk on this device. */
export interface PunchSettingState {
  /** The background, 0 to 3. */
  imgIndex: number;
  mute: boolean;
  lock: boolean;
}

const initialState: PunchSettingState = { imgIndex: 0, mute: false, lock: false };

export const punchSettingSlice = createSlice({
  name: 'punchSetting',
  initialState,
  reducers: {
    set: (state, { payload }: PayloadAction<Given<PunchSettingState>>) =>
      mergeGiven(state, payload),
  },
});
