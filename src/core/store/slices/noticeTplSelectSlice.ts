import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface NoticeTemplate {
  id: number;
  title: string;
  textContent: string;
  importance: 0 | 1;
  labelIds: number[];
}

/** Hands the chosen template from its list to the notice form. */
interface NoticeTplSelectState {
  selectedTpl?: NoticeTemplate;
}

const initialState: NoticeTplSelectState = {};

export const noticeTplSelectSlice = createSlice({
  name: 'noticeTplSelect',
  initialState,
  reducers: { set: (_, { payload }: PayloadAction<NoticeTplSelectState>) => payload },
});
