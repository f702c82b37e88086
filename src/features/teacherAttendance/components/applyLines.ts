import { TeacherApplyType, TeacherLeavePeriod } from '@/common/constant';
import { getDisplayTime, getLocalDayForUI } from '@/common/dates';
import { isCompensatoryLeave, isDelayOrEarlyLeave } from '@/core/records/staffApplications';
import { getPunchActionLabelName } from '@/core/records/staffPunches';
import type { TeacherWorksSetting } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import type { ApplySettingMap, TeacherAttendanceApply } from '../types';

/** What an application says of one thing; the label is the institution's, or a text key. */
type ApplyLine = [label: string | undefined, value: string | null | undefined];

const describeDay = (date: string | null | undefined) => (date ? getLocalDayForUI(date) : '');

function getLeaveLines(apply: TeacherAttendanceApply, settings: ApplySettingMap) {
  const { leaveType, leavePeriod, delayOrEarlyTime, overtimeDate, reason } = apply.leaveApply ?? {};
  const setting = settings[TeacherApplyType.Leave]?.leaveSetting;
  const period = leavePeriod ? TeacherLeavePeriod.getDescription(leavePeriod) : '';
  const isMoment = isDelayOrEarlyLeave(leaveType);
  const short: ApplyLine[] = [
    [setting?.leaveDateTitle, describeDay(apply.targetDate)],
    ...(isMoment ? [] : [[i18nKeys.TEACHER_ATTENDANCE_LEAVE_PERIOD, period] as ApplyLine]),
  ];
  const more: ApplyLine[] = [
    ...(isMoment
      ? [[setting?.delayOrEarlyTimeTitle, getDisplayTime(delayOrEarlyTime)] as ApplyLine]
      : []),
    ...(isCompensatoryLeave(leaveType)
      ? [[setting?.overtimeDateTitle, describeDay(overtimeDate)] as ApplyLine]
      : []),
    [setting?.reasonTitle, reason],
  ];
  return { short, all: [...short, ...more] };
}

function getPunchLines(
  apply: TeacherAttendanceApply,
  settings: ApplySettingMap,
  works: TeacherWorksSetting | undefined,
) {
  const { punchAction, punchTime, reason } = apply.punchApply ?? {};
  const setting = settings[TeacherApplyType.Punch]?.punchSetting;
  const action = works && punchAction ? getPunchActionLabelName(works, punchAction) : '';
  const time = getDisplayTime(punchTime);
  const date: ApplyLine = [setting?.punchDateTitle, describeDay(apply.targetDate)];
  const all: ApplyLine[] = [
    date,
    [i18nKeys.TEACHER_ATTENDANCE_PUNCH_ACTION_TYPE, action],
    [setting?.punchTimeTitle, time],
    [setting?.reasonTitle, reason],
  ];
  return { short: [date, [action, time] as ApplyLine], all };
}

function getOvertimeLines(apply: TeacherAttendanceApply, settings: ApplySettingMap) {
  const { leaveDate, reason } = apply.overtimeApply ?? {};
  const setting = settings[TeacherApplyType.Overtime]?.overtimeSetting;
  const date: ApplyLine = [setting?.overtimeDateTitle, describeDay(apply.targetDate)];
  const all: ApplyLine[] = [
    date,
    [setting?.leaveDateTitle, describeDay(leaveDate)],
    [setting?.reasonTitle, reason],
  ];
  return { short: [date], all };
}

/** An application in a few words for a list, and whole for the page of its day. */
export function getApplyLines(
  apply: TeacherAttendanceApply,
  settings: ApplySettingMap,
  works: TeacherWorksSetting | undefined,
): { short: ApplyLine[]; all: ApplyLine[] } {
  switch (apply.teacherApplyType) {
    case TeacherApplyType.Leave:
      return getLeaveLines(apply, settings);
    case TeacherApplyType.Punch:
      return getPunchLines(apply, settings, works);
    case TeacherApplyType.Overtime:
      return getOvertimeLines(apply, settings);
    default:
      return { short: [], all: [] };
  }
}
