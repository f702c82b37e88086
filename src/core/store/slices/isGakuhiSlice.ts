import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const isGakuhiSlice = createSlice({
  name: 'isGakuhi',
  initialState: false,
  reducers: { set: (_, { payload }: PayloadAction<boolean>) => payload },
});
