import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Whether the daily records go back to their first day when their list shows again. */
interface GotoTodayState {
  enable: boolean;
  routeName: string;
}

const initialGoto: GotoTodayState = { enable: false, routeName: '' };

export const gotoTodaySlice = createSlice({
  name: 'gotoToday',
  initialState: initialGoto,
  reducers: { setGotoToday: (_, { payload }: PayloadAction<GotoTodayState>) => payload },
});

/** A password gate of the guidance records that has been passed, by teacher and purpose. */
interface DaycarePwdEntry {
  key: string;
  value: boolean;
}

const noPasses: DaycarePwdEntry[] = [];

export const daycarePwdSlice = createSlice({
  name: 'daycarePwd',
  initialState: noPasses,
  reducers: {
    setDaycarePwd(state, { payload }: PayloadAction<DaycarePwdEntry>) {
      const entry = state.find(({ key }) => key === payload.key);
      if (entry) entry.value = payload.value;
      else state.push(payload);
    },
  },
});
