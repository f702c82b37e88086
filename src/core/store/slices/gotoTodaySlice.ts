import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Whether the daily records go back to their first day when their list shows again. */
export interface GotoTodayState {
  enable: boolean;
  routeName: string;
}

const initialState: GotoTodayState = { enable: false, routeName: '' };

export const gotoTodaySlice = createSlice({
  name: 'gotoToday',
  initialState,
  reducers: { setGotoToday: (_, { payload }: PayloadAction<GotoTodayState>) => payload },
});
