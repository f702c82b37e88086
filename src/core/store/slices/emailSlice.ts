import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The last address that signed in by typing. */
export const emailSlice = createSlice({
  name: 'email',
  initialState: '',
  reducers: { set: (_, { payload }: PayloadAction<string>) => payload },
});
