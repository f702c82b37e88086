import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { getDateStr, type DateLike } from '@/common/dates';

export type TeacherAttendanceKind = 'shift' | 'punch' | 'apply';

/** The kinds of entries that the staff's work calendar shows. */
interface TeacherAttendanceCapsuleState {
  selected: TeacherAttendanceKind[];
}

const allEntries: TeacherAttendanceCapsuleState = { selected: ['shift', 'punch', 'apply'] };

export const teacherAttendanceCapsuleSlice = createSlice({
  name: 'teacherAttendanceCapsule',
  initialState: allEntries,
  reducers: {
    update(state, { payload }: PayloadAction<TeacherAttendanceKind[]>) {
      state.selected = payload;
    },
  },
});

/** The month that the staff's work calendar shows, as one of its days. */
interface TeacherAttendanceMonthDateState {
  monthDate?: string;
}

const noMonth: TeacherAttendanceMonthDateState = {};

export const teacherAttendanceMonthDateSlice = createSlice({
  name: 'teacherAttendanceMonthDate',
  initialState: noMonth,
  reducers: {
    set(state, { payload }: PayloadAction<DateLike>) {
      state.monthDate = getDateStr(payload);
    },
    clear: () => noMonth,
  },
});

/** The kinds of applications that the approval lists show: numbers of `TeacherApplyType`. */
interface TeacherApplyManageCapsuleState {
  selected: number[];
}

const allApplications: TeacherApplyManageCapsuleState = { selected: [0, 1, 2] };

export const teacherApplyManageCapsuleSlice = createSlice({
  name: 'teacherApplyManageCapsule',
  initialState: allApplications,
  reducers: {
    update(state, { payload }: PayloadAction<number[]>) {
      state.selected = payload;
    },
  },
});
