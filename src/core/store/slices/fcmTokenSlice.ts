import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The push token that was last reported; empty when none was. */
export const fcmTokenSlice = createSlice({
  name: 'fcmToken',
  initialState: '',
  reducers: { set: (_, { payload }: PayloadAction<string>) => payload },
});
