import type { RemainHolidayInfo } from '@/core/records/staffApplications/types';
import { workYearOf } from '../../data/dates.ts';
import type { NurseryData } from '../../data/index.ts';
import type { Institution } from '../../data/institutions.ts';
import { admitStatus, dayInJapan, type StaffApplication } from './records.ts';

/** How many days a year brings, by the kind of leave; the other kinds have no limit. */
const granted: Record<number, number | undefined> = { 1: 20, 3: 5, 4: 5, 5: 5, 6: 3, 99: 2 };
export const compensatory = 2;
export const summer = 6;

export const yearOf = (day: string) => workYearOf(new Date(`${day}T00:00`));

const summerRangeOf = (year: number) => ({
  startDate: `${year}-07-01`,
  endDate: `${year}-09-30`,
});

/** What a leave takes of the days: a half for half a day, and hours by the length of a day. */
function lengthOf({ leaveApply }: StaffApplication, dailyWorkMinutes: number) {
  const { leavePeriod, leaveTimeHours } = leaveApply ?? {};
  if (leavePeriod === 4) return ((leaveTimeHours ?? 0) * 60) / dailyWorkMinutes;
  return leavePeriod === 3 ? 1 : 0.5;
}

/** What stands: a rejected application takes nothing, nor does the one being changed. */
export const standing = (data: NurseryData, teacherId: number, changedId?: number) =>
  data.staffApplications.filter(
    (application) =>
      application.teacherId === teacherId &&
      application.id !== changedId &&
      application.admitStatus !== admitStatus.rejected,
  );

/** Approved work on holidays that no compensatory leave has used. */
function freeOvertime(data: NurseryData, teacherId: number, changedId?: number) {
  const own = standing(data, teacherId, changedId);
  const used = own.flatMap(({ leaveApply }) =>
    leaveApply?.overtimeDate ? dayInJapan(leaveApply.overtimeDate) : [],
  );
  return own
    .filter((application) => application.overtimeApply)
    .filter((application) => application.admitStatus === admitStatus.approved)
    .map(({ targetDate }) => targetDate)
    .filter((day) => !used.includes(day))
    .toSorted();
}

interface Wanted {
  teacherId: number;
  leaveTypeId: number;
  leaveDateYear: number;
  applyId?: number | undefined;
}

/** Nothing for a leave type that the institution does not have. */
export function remainingOf(
  data: NurseryData,
  { worksSetting }: Institution,
  { teacherId, leaveTypeId, leaveDateYear, applyId }: Wanted,
): (RemainHolidayInfo & { isLimited: boolean }) | undefined {
  const leaveType = worksSetting.leaveTypes.find(({ id }) => id === leaveTypeId);
  if (!leaveType) return undefined;
  const remainOvertimeList = freeOvertime(data, teacherId, applyId);
  const isCompensatory = leaveType.type === compensatory;
  const limit = granted[leaveType.type];
  const taken = standing(data, teacherId, applyId)
    .filter(({ leaveApply }) => leaveApply?.leaveTypeId === leaveTypeId)
    .filter(({ targetDate }) => yearOf(targetDate) === leaveDateYear)
    .reduce((sum, leave) => sum + lengthOf(leave, worksSetting.dailyWorkMinutes), 0);
  return {
    isLimited: limit !== undefined,
    remainHolidayDays: isCompensatory
      ? remainOvertimeList.length
      : Math.max(0, (limit ?? 0) - taken),
    remainOvertimeList,
    summerRange: summerRangeOf(leaveDateYear),
  };
}
