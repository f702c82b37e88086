import { useEffect } from 'react';
import { getDateStart, toLocal } from '@/common/dates';
import { useToday } from '@/core/hooks';
import { store, teacherAttendanceMonthDateSlice, useSelector } from '@/core/store';

const { set, clear } = teacherAttendanceMonthDateSlice.actions;

const setMonthDate = (date: Date) => void store.dispatch(set(date));

/** The day whose month the work table shows, in both of its tabs: today, until another is stored. */
export function useMonthDate() {
  const today = useToday();
  const stored = useSelector((state) => state.teacherAttendanceMonthDate.monthDate);
  return { monthDate: stored ? getDateStart(toLocal(stored)) : today, setMonthDate };
}

/** The next time the table opens on today's month again. */
export function useAutoClearMonthDate() {
  useEffect(() => () => void store.dispatch(clear()), []);
}
