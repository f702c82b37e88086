import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Whether the buttons of the operation guide show. */
export const introGuideSlice = createSlice({
  name: 'introGuideOption',
  initialState: true,
  reducers: { set: (_, { payload }: PayloadAction<boolean>) => payload },
});
