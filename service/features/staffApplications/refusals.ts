/*
 * Decides whether a leave or work on a holiday may be saved, and answers with the message key of
 * the first rule that is broken. refusalOf hands a leave to refuseLeave and checks overtime
 * itself; a punch correction has no rule here. Both compare with the applications that still stand
 * for the applicant, without the one being changed, so that it does not clash with itself.
 */
import type { TeacherApplyParts, TeacherLeaveApply } from '@/core/records/staffApplications/types';
import type { NurseryData } from '../../data/index.ts';
import type { Institution } from '../../data/institutions.ts';
import type { Teacher } from '../../data/teachers.ts';
import { dayInJapan, type StaffApplication, targetDateOf } from './records.ts';
import { compensatory, remainingOf, standing, summer, yearOf } from './remaining.ts';

interface Wish {
  data: NurseryData;
  institution: Institution;
  applicant: Teacher;
  /** The application that is being changed. */
  changed?: StaffApplication | undefined;
}

const allDay = 3;

/**
 * Morning (1) and afternoon (2) can share a day, while 3 clashes with whatever else is there.
 * Equal periods clash too, so two leaves by the hour (4) do so whatever their hours.
 */
function meet(one: TeacherLeaveApply, other: TeacherLeaveApply) {
  const periods = [one.leavePeriod, other.leavePeriod];
  return periods.includes(allDay) || periods[0] === periods[1];
}

/** Why a leave cannot be had; nothing when it can. */
export function refuseLeave(
  { data, institution, applicant, changed }: Wish,
  leave: TeacherLeaveApply,
) {
  const day = dayInJapan(leave.leaveDate);
  const remaining = remainingOf(data, institution, {
    teacherId: applicant.id,
    leaveTypeId: leave.leaveTypeId,
    leaveDateYear: yearOf(day),
    applyId: changed?.id,
  });
  if (!remaining) return 'LEAVE_TYPE_NOT_FOUND';

  const sameDay = standing(data, applicant.id, changed?.id).filter(
    ({ targetDate }) => targetDate === day,
  );
  if (sameDay.some(({ overtimeApply }) => overtimeApply)) {
    return 'PERIOD_MEANWHILE_OVERTIMEDATE_LEAVE';
  }
  if (sameDay.some(({ leaveApply }) => leaveApply && meet(leaveApply, leave))) {
    return 'PERIOD_REPEAT_LEAVE';
  }
  if (leave.leaveType === compensatory) {
    if (!leave.overtimeDate) return 'LEAVE_COMPENSATORY_OVERTIMEDATE_REQUIRED';
    // Holds approved overtime days that no other standing leave uses; a leave being changed finds
    // its own day free again.
    const isFree = remaining.remainOvertimeList.includes(dayInJapan(leave.overtimeDate));
    return isFree ? undefined : 'LEAVE_COMPENSATORY_OVERTIMEDATE_INVALID';
  }
  const { summerRange, isLimited, remainHolidayDays } = remaining;
  // Days written "yyyy-MM-dd" sort as text in the order of the calendar; both ends belong to the
  // range.
  const isInSummer = summerRange && day >= summerRange.startDate && day <= summerRange.endDate;
  if (leave.leaveType === summer && !isInSummer) return 'LEAVE_OUT_OF_SUMMER_RANGE';
  // isLimited has to be asked as well, because kinds without a limit also come with 0 remaining
  // days.
  return isLimited && remainHolidayDays <= 0 ? 'LEAVE_REMAIN_HOLIDAY_INSUFFICIENT' : undefined;
}

/** Why an application cannot be saved; nothing when it can. */
export function refusalOf(wish: Wish, parts: TeacherApplyParts): string | undefined {
  const { leaveApply, overtimeApply } = parts;
  if (leaveApply) return refuseLeave(wish, leaveApply);
  if (!overtimeApply) return undefined;

  const { data, applicant, changed } = wish;
  const day = targetDateOf(parts);
  const sameDay = standing(data, applicant.id, changed?.id).filter(
    ({ targetDate }) => targetDate === day,
  );
  if (sameDay.some((other) => other.overtimeApply)) return 'PERIOD_REPEAT_OVERTIMEDATE';
  if (sameDay.some((other) => other.leaveApply)) return 'PERIOD_MEANWHILE_OVERTIMEDATE_LEAVE';
  const { leaveDate } = overtimeApply;
  // Compares work years, not days: a day off earlier than the work passes as long as both lie in
  // the same work year.
  if (leaveDate && yearOf(dayInJapan(leaveDate)) < yearOf(day)) {
    return 'OVERTIMEDATE_YEAR_SHOULD_PRECEDE_LEAVEDATE_YEAR';
  }
  return undefined;
}
