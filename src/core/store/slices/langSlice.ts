import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The language code of the texts. */
export const langSlice = createSlice({
  name: 'lang',
  initialState: 'ja-jp',
  reducers: { set: (_, { payload }: PayloadAction<string>) => payload },
});
