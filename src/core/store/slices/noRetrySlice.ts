import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Until when (epoch milliseconds) no request that timed out is sent again; 0 for no such time. */
export const noRetrySlice = createSlice({
  name: 'noRetry',
  initialState: 0,
  reducers: {
    setRetry: (_, { payload }: PayloadAction<number>) => payload,
    clear: () => 0,
  },
});
