import { dayText } from '../../data/dates.ts';
import type { NurseryData } from '../../data/index.ts';
import type { Institution } from '../../data/institutions.ts';
import type { Teacher } from '../../data/teachers.ts';
import { refuse } from '../../refusals.ts';
import { admitStatus } from '../staffApplications/records.ts';
import { appliedLeaveOn, preferencesOf } from './records.ts';

export interface Wish {
  data: NurseryData;
  teacher: Teacher;
  institution: Institution;
  now: Date;
}

/** The wishes for a month are due in the month before. */
export function requireInTime({ institution, now }: Wish, wanted: string) {
  const [year = 0, monthNumber = 0] = wanted.split('-').map(Number);
  const lastDay = new Date(year, monthNumber - 1, 0);
  const { shiftPreferenceDeadline: due } = institution.worksSetting;
  lastDay.setDate(Math.min(due, lastDay.getDate()));
  if (due && dayText(now) > dayText(lastDay)) refuse('SET_PREFERENCE_ERROR_OVER_DEADLINE_DATE');
}

export function requireOpen(wish: Wish, wanted: string) {
  requireInTime(wish, wanted);
  const { submitted } = preferencesOf(wish.data, wish.teacher);
  if (submitted.includes(wanted)) refuse('SET_PREFERENCE_ERROR_HAS_SUBMITTED');
}

export function requireNoAppliedLeave({ data, teacher }: Wish, date: string) {
  const leave = appliedLeaveOn(data, teacher, date);
  if (leave && leave.teacherAdmitStatus !== admitStatus.rejected)
    refuse('SET_PREFERENCE_ERROR_HAS_LEAVE_APPLY');
}

/** A day is for work or for rest. */
export function requireNoLeave(wish: Wish, date: string) {
  requireNoAppliedLeave(wish, date);
  const { days } = preferencesOf(wish.data, wish.teacher);
  const isRest = days.some((other) => other.date === date && other.leave);
  if (isRest) refuse('SET_PREFERENCE_ERROR_HAS_LEAVE_HOPE');
}
