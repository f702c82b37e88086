import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface SelectedClassesState {
  /** The class or club that was last chosen, for the next visit. */
  selected: { type: 'class' | 'club' | 'notInGrade' | 'all'; id: number };
}

const allClasses: SelectedClassesState = { selected: { type: 'all', id: 0 } };

export const classesSlice = createSlice({
  name: 'selectedClasses',
  initialState: allClasses,
  reducers: {
    setSelected(state, { payload }: PayloadAction<SelectedClassesState['selected']>) {
      state.selected = payload;
    },
    clear: () => allClasses,
  },
});

export interface SelectedApplyCategory {
  id: number;
  code: number;
  name: string;
  type: number;
}

interface ApplyCategoryState {
  selected?: SelectedApplyCategory;
}

const noCategory: ApplyCategoryState = {};

export const applyCategorySlice = createSlice({
  name: 'applyCategory',
  initialState: noCategory,
  reducers: {
    setApplyCategory(state, { payload }: PayloadAction<SelectedApplyCategory | undefined>) {
      state.selected = payload;
    },
  },
});

export interface NoticeTemplate {
  id: number;
  title: string;
  textContent?: string | null;
  importance: 0 | 1;
  labelIds: number[];
}

/** Hands the chosen template from its list to the notice form. */
interface NoticeTplSelectState {
  selectedTpl?: NoticeTemplate;
}

const noTemplate: NoticeTplSelectState = {};

export const noticeTplSelectSlice = createSlice({
  name: 'noticeTplSelect',
  initialState: noTemplate,
  reducers: { set: (_, { payload }: PayloadAction<NoticeTplSelectState>) => payload },
});
