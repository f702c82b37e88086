import { PunchEntryMode } from '@/common/constant';
import { getFirstAndLastMonthDay, intersectDateRange } from '@/common/dates';
import type { PunchDisplaySetting } from '@/core/teacher';
import type { PunchRecordRow } from '../../types';

type Enrollment = Pick<PunchRecordRow, 'enrollmentDate' | 'withdrawDate' | 'graduateDate'>;

/** Whether the kid belongs to the nursery on none of the month's days; `month` counts from 1. */
export function kidNotInSchoolThisMonth(
  { enrollmentDate, withdrawDate, graduateDate }: Enrollment,
  year: number,
  month: number,
): boolean {
  if (!enrollmentDate) return true;
  const { firstDay, lastDay } = getFirstAndLastMonthDay(new Date(year, month - 1, 1));
  const end = withdrawDate || graduateDate || undefined;
  return !intersectDateRange({ start: enrollmentDate, end }, { start: firstDay, end: lastDay });
}

interface Filter {
  /** Missing until it has been loaded. */
  setting: PunchDisplaySetting | undefined;
  status: PunchEntryMode;
  date: Date;
}

export function filterRecords(rows: PunchRecordRow[], { setting, status, date }: Filter) {
  return rows.filter((row) => {
    const { goSchoolPunchTime, leaveSchoolPunchTime, hasApply } = row;
    const isElsewhere = () => kidNotInSchoolThisMonth(row, date.getFullYear(), date.getMonth() + 1);
    if (setting?.hideNotInSchoolThisMonthKid && isElsewhere()) return false;
    const isExpected = hasApply || goSchoolPunchTime || leaveSchoolPunchTime;
    if (setting?.onlyApplyKid && !isExpected) return false;
    if (status === PunchEntryMode.UnGoSchool) return !goSchoolPunchTime;
    return status !== PunchEntryMode.UnLeaveSchool || !leaveSchoolPunchTime;
  });
}
