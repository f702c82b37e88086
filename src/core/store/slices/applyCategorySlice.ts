import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface SelectedApplyCategory {
  id: number;
  code: number;
  name: string;
  type: number;
}

interface ApplyCategoryState {
  selected?: SelectedApplyCategory;
}

const initialState: ApplyCategoryState = {};

export const applyCategorySlice = createSlice({
  name: 'applyCategory',
  initialState,
  reducers: {
    setApplyCategory(state, { payload }: PayloadAction<SelectedApplyCategory | undefined>) {
      state.selected = payload;
    },
  },
});
