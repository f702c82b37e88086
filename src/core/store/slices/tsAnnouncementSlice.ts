import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface TsAnnouncementState {
  /** The day ("yyyy-MM-dd") on which the announcement stays away. */
  noMoreShowOfDay?: string;
}

const initialState: TsAnnouncementState = {};

export const tsAnnouncementSlice = createSlice({
  name: 'tsAnnouncement',
  initialState,
  reducers: {
    set(state, { payload }: PayloadAction<string>) {
      state.noMoreShowOfDay = payload;
    },
  },
});
