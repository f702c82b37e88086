import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The kinds of applications that the approval lists show: numbers of `TeacherApplyType`. */
export interface TeacherApplyManageCapsuleState {
  selected: number[];
}

const initialState: TeacherApplyManageCapsuleState = { selected: [0, 1, 2] };

export const teacherApplyManageCapsuleSlice = createSlice({
  name: 'teacherApplyManageCapsule',
  initialState,
  reducers: {
    update(state, { payload }: PayloadAction<number[]>) {
      state.selected = payload;
    },
  },
});
