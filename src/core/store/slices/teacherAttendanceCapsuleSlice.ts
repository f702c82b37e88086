import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type TeacherAttendanceKind = 'shift' | 'punch' | 'apply';

/** The kinds of entries that the staff's work calendar shows. */
interface TeacherAttendanceCapsuleState {
  selected: TeacherAttendanceKind[];
}

const initialState: TeacherAttendanceCapsuleState = { selected: ['shift', 'punch', 'apply'] };

export const teacherAttendanceCapsuleSlice = createSlice({
  name: 'teacherAttendanceCapsule',
  initialState,
  reducers: {
    update(state, { payload }: PayloadAction<TeacherAttendanceKind[]>) {
      state.selected = payload;
    },
  },
});
