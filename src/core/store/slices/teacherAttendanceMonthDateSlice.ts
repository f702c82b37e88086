import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { getDateStr, type DateLike } from '@/common/dates';

/** The month that the staff's work calendar shows, as one of its days. */
interface TeacherAttendanceMonthDateState {
  monthDate?: string;
}

const initialState: TeacherAttendanceMonthDateState = {};

export const teacherAttendanceMonthDateSlice = createSlice({
  name: 'teacherAttendanceMonthDate',
  initialState,
  reducers: {
    set(state, { payload }: PayloadAction<DateLike>) {
      state.monthDate = getDateStr(payload);
    },
    clear: () => initialState,
  },
});
