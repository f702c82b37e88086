import { createSlice } from '@reduxjs/toolkit';

export const isFirstAppStartSlice = createSlice({
  name: 'isFirstAppStart',
  initialState: true,
  reducers: { done: () => false },
});
