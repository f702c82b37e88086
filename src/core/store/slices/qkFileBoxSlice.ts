import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** By what one teacher sorts the file box. */
export interface QkFileBoxOrderEntry {
  teacherId: number;
  orderKey: string;
}

const initialState: QkFileBoxOrderEntry[] = [];

export const qkFileBoxSlice = createSlice({
  name: 'qkFileBox',
  initialState,
  reducers: {
    saveOrderKey(state, { payload }: PayloadAction<QkFileBoxOrderEntry>) {
      const entry = state.find(({ teacherId }) => teacherId === payload.teacherId);
      if (entry) entry.orderKey = payload.orderKey;
      else state.push(payload);
    },
  },
});
