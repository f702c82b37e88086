import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A password gate of the guidance records that has been passed, by teacher and purpose. */
export interface DaycarePwdEntry {
  key: string;
  value: boolean;
}

const initialState: DaycarePwdEntry[] = [];

export const daycarePwdSlice = createSlice({
  name: 'daycarePwd',
  initialState,
  reducers: {
    setDaycarePwd(state, { payload }: PayloadAction<DaycarePwdEntry>) {
      const entry = state.find(({ key }) => key === payload.key);
      if (entry) entry.value = payload.value;
      else state.push(payload);
    },
  },
});
