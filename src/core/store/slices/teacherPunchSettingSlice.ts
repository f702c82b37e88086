import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { mergeGiven, type Given } from './mergeGiven';

/** The staff's punch station on this device. */
export interface TeacherPunchSettingState {
  mute: boolean;
  lock: boolean;
}

const initialState: TeacherPunchSettingState = { mute: false, lock: false };

export const teacherPunchSettingSlice = createSlice({
  name: 'teacherPunchSetting',
  initialState,
  reducers: {
    set: (state, { payload }: PayloadAction<Given<TeacherPunchSettingState>>) =>
      mergeGiven(state, payload),
  },
});
