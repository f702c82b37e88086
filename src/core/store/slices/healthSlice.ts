import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface HealthState {
  selectedDate?: string;
}

const initialState: HealthState = {};

export const healthSlice = createSlice({
  name: 'health',
  initialState,
  reducers: {
    setSelectedDate(state, { payload }: PayloadAction<string | undefined>) {
      state.selectedDate = payload;
    },
  },
});
