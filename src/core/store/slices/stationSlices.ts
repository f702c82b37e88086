import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Members given with a value replace the stored ones; false and 0 are values. */
type Given<State> = { [Member in keyof State]?: State[Member] | null };

function mergeGiven<State extends object>(state: State, given: Given<State>): State {
  const members = Object.entries(given).filter(
    ([, value]) => value !== null && value !== undefined,
  );
  return { ...state, ...Object.fromEntries(members) };
}

/** The kids' check-in kiosk on this device. */
interface PunchSettingState {
  /** The background, 0 to 3. */
  imgIndex: number;
  mute: boolean;
  lock: boolean;
}

const initialKiosk: PunchSettingState = { imgIndex: 0, mute: false, lock: false };

export const punchSettingSlice = createSlice({
  name: 'punchSetting',
  initialState: initialKiosk,
  reducers: {
    set: (state, { payload }: PayloadAction<Given<PunchSettingState>>) =>
      mergeGiven(state, payload),
  },
});

/** The staff's punch station on this device. */
interface TeacherPunchSettingState {
  mute: boolean;
  lock: boolean;
}

const initialStation: TeacherPunchSettingState = { mute: false, lock: false };

export const teacherPunchSettingSlice = createSlice({
  name: 'teacherPunchSetting',
  initialState: initialStation,
  reducers: {
    set: (state, { payload }: PayloadAction<Given<TeacherPunchSettingState>>) =>
      mergeGiven(state, payload),
  },
});
