import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface SelectedClassesState {
  /** The class or club that was last chosen, for the next visit. */
  selected: { type: 'class' | 'club' | 'notInGrade' | 'all'; id: number };
}

const initialState: SelectedClassesState = { selected: { type: 'all', id: 0 } };

export const classesSlice = createSlice({
  name: 'selectedClasses',
  initialState,
  reducers: {
    setSelected(state, { payload }: PayloadAction<SelectedClassesState['selected']>) {
      state.selected = payload;
    },
    clear: () => initialState,
  },
});
