import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface ContactBookState {
  selectedClassIds: number[];
  classSelectorLoading: boolean;
  selectedDate: Date;
}

const initialState: ContactBookState = {
  selectedClassIds: [],
  classSelectorLoading: true,
  selectedDate: new Date(),
};

export const contactBookSlice = createSlice({
  name: 'contactBook',
  initialState,
  reducers: {
    setSelectedClassIds(state, { payload }: PayloadAction<number[]>) {
      state.selectedClassIds = payload;
      state.classSelectorLoading = false;
    },
    setSelectedDate(state, { payload }: PayloadAction<Date>) {
      state.selectedDate = payload;
    },
  },
});
