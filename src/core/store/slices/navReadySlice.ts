import { createSlice } from '@reduxjs/toolkit';

/** Whether links can be opened already. */
export const navReadySlice = createSlice({
  name: 'navReady',
  initialState: false,
  reducers: { ready: () => true },
});
