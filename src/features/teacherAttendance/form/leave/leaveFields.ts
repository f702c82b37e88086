import type { BizLogContent } from '@/common/bizLog';
import { TeacherLeavePeriod, type TeacherLeaveType } from '@/common/constant';
import { getDateStrForUI, getDayInstant, getDisplayTime, getLocalDayForUI } from '@/common/dates';
import {
  buildLeavePeriods,
  isCompensatoryLeave,
  isDelayOrEarlyLeave,
  type TeacherLeaveApply,
} from '@/core/records/staffApplications';
import type { TeacherLeaveTypeSetting } from '@/core/teacher';
import { toDayStart } from '../days';

export interface LeaveFields {
  date: Date;
  period: TeacherLeavePeriod | undefined;
  /** Times are "HH:mm", or nothing. */
  timeStart: string;
  timeHours: number | undefined;
  delayOrEarlyTime: string;
  /** The worked holiday, "yyyy/MM/dd". */
  overtimeDate: string | undefined;
  reason: string;
}

/** What the form is for: a type of leave, and what the institution offers of it. */
export interface Leave {
  type: TeacherLeaveType;
  setting: TeacherLeaveTypeSetting;
  hoursOptions: readonly number[];
}

function getDefaultPeriod(setting: TeacherLeaveTypeSetting) {
  const periods = buildLeavePeriods(setting);
  const { AllDay } = TeacherLeavePeriod;
  return periods.includes(AllDay) ? AllDay : periods[0];
}

export const createFields = ({ setting, hoursOptions }: Leave, date: Date): LeaveFields => ({
  date,
  period: getDefaultPeriod(setting),
  timeStart: '',
  timeHours: hoursOptions[0],
  delayOrEarlyTime: '',
  overtimeDate: undefined,
  reason: '',
});

export const readFields = ({ type, setting }: Leave, leave: TeacherLeaveApply): LeaveFields => ({
  date: toDayStart(leave.leaveDate),
  period: leave.leavePeriod || getDefaultPeriod(setting),
  timeStart: getDisplayTime(leave.leaveTimeStart) ?? '',
  timeHours: leave.leaveTimeHours ?? undefined,
  delayOrEarlyTime: getDisplayTime(leave.delayOrEarlyTime) ?? '',
  overtimeDate:
    isCompensatoryLeave(type) && leave.overtimeDate
      ? getLocalDayForUI(leave.overtimeDate)
      : undefined,
  reason: leave.reason ?? '',
});

/** What does not apply stays in the form, and is left out here. */
export function toLeaveApply({ type, setting }: Leave, fields: LeaveFields): TeacherLeaveApply {
  const { period, overtimeDate } = fields;
  const isMoment = isDelayOrEarlyLeave(type);
  const isTimed = setting.timeUnitEnable && period === TeacherLeavePeriod.TimeUnit;
  return {
    leaveTypeId: setting.id,
    leaveType: type,
    leavePeriod: isMoment ? undefined : period,
    leaveDate: getDayInstant(fields.date),
    leaveTimeStart: isTimed ? fields.timeStart : undefined,
    leaveTimeHours: isTimed ? fields.timeHours : undefined,
    delayOrEarlyTime: (isMoment && fields.delayOrEarlyTime) || undefined,
    overtimeDate: overtimeDate && getDayInstant(overtimeDate.replaceAll('/', '-')),
    reason: fields.reason,
  };
}

export function describeLeave(
  { setting }: Leave,
  { date, overtimeDate }: LeaveFields,
  leave: TeacherLeaveApply,
): BizLogContent {
  const { leavePeriod, leaveTimeStart, leaveTimeHours, delayOrEarlyTime, reason } = leave;
  return {
    操作: '休暇申請',
    休暇種類: setting.name,
    休暇区分: leavePeriod ? TeacherLeavePeriod.getDescription(leavePeriod) : undefined,
    対象日: getDateStrForUI(date),
    時間: leaveTimeStart && `${leaveTimeStart}（${leaveTimeHours}時間）`,
    振替出勤日: overtimeDate,
    時刻: delayOrEarlyTime,
    理由: reason,
  };
}
