import type { BizLogContent } from '@/common/bizLog';
import { getDateStrForUI, getDayInstant, getFiscalYear, getLocalDay } from '@/common/dates';
import type {
  TeacherApplyOvertimeSetting,
  TeacherOvertimeApply,
} from '@/core/records/staffApplications';
import { i18nKeys, useTranslate } from '@/i18n';
import { toDayStart } from '../days';

interface OvertimeFields {
  date: Date;
  /** Whether another day is free instead. */
  hasLeave: boolean;
  leaveDate: Date | undefined;
  reason: string;
}

type Setting = Partial<TeacherApplyOvertimeSetting> | null | undefined;

export const createFields = (date: Date, setting: Setting): OvertimeFields => ({
  date,
  hasLeave: !!setting?.leaveDateRequired,
  leaveDate: undefined,
  reason: '',
});

export const readFields = (
  { overtimeDate, leaveDate, reason }: TeacherOvertimeApply,
  setting: Setting,
): OvertimeFields => ({
  date: toDayStart(overtimeDate),
  // A day that has become necessary since could not be sent otherwise: its row has no switch.
  hasLeave: !!leaveDate || !!setting?.leaveDateRequired,
  leaveDate: leaveDate ? toDayStart(leaveDate) : undefined,
  reason: reason ?? '',
});

export const toOvertimeApply = (fields: OvertimeFields): TeacherOvertimeApply => ({
  overtimeDate: getDayInstant(fields.date),
  leaveDate: fields.hasLeave && fields.leaveDate ? getDayInstant(fields.leaveDate) : undefined,
  reason: fields.reason,
});

/** Gives what keeps the work on a holiday from being sent: a text key, or a text. */
export function useValidate() {
  const translate = useTranslate();
  return (
    { overtimeDate, leaveDate, reason }: Partial<TeacherOvertimeApply>,
    setting: Setting,
    hasLeave: boolean,
  ): string | undefined => {
    const { overtimeDateTitle, leaveDateTitle } = setting ?? {};
    const isMissing =
      (setting?.leaveDateRequired && !leaveDate) ||
      (setting?.overtimeDateRequired && !overtimeDate) ||
      (setting?.reasonRequired && !reason);
    if (isMissing) return i18nKeys.TEACHER_ATTENDANCE_APPLY_ITEM_REQUIRED;
    if (hasLeave && !leaveDate) {
      return translate(i18nKeys.TEACHER_ATTENDANCE_LEAVE_DATE_REQUIRED, { leaveDateTitle });
    }
    if (!overtimeDate || !leaveDate) return undefined;
    const titles = { overtimeDateTitle, leaveDateTitle };
    if (getLocalDay(overtimeDate) === getLocalDay(leaveDate)) {
      return translate(i18nKeys.TEACHER_ATTENDANCE_APPLY_OVERTIME_DAY_SAME_WITH_LEAVE_DAY, titles);
    }
    return getFiscalYear(leaveDate) < getFiscalYear(overtimeDate)
      ? translate(i18nKeys.TEACHER_ATTENDANCE_OVERTIME_IS_LESS_THAN_LEAVE_DATE_YEAR, titles)
      : undefined;
  };
}

export const describeOvertime = (fields: OvertimeFields): BizLogContent => ({
  操作: '休日出勤申請',
  休日出勤日: getDateStrForUI(fields.date),
  '振替休日（予定）':
    fields.hasLeave && fields.leaveDate ? getDateStrForUI(fields.leaveDate) : undefined,
  理由: fields.reason,
});
