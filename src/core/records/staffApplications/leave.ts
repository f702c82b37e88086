import { TeacherLeavePeriod, TeacherLeaveType } from '@/common/constant';
import {
  type DateLike,
  getDateStrForUI,
  getDisplayTime,
  getLocalDay,
  toLocal,
} from '@/common/dates';
import type { TeacherLeaveTypeSetting } from '@/core/teacher';
import { weekDayText } from '@/core/texts';
import { i18nKeys } from '@/i18n/i18nKeys';
import { findLeaveType } from './settings';
import type {
  SummerRange,
  TeacherApplyLeaveSetting,
  TeacherApplyLeaveSettingEx,
  TeacherLeaveApply,
} from './types';

export function buildLeavePeriods(leaveType: TeacherLeaveTypeSetting): TeacherLeavePeriod[] {
  const { Morning, Afternoon, AllDay, TimeUnit } = TeacherLeavePeriod;
  return [
    ...(leaveType.morningEnable ? [Morning] : []),
    ...(leaveType.afternoonEnable ? [Afternoon] : []),
    ...(leaveType.allDayEnable ? [AllDay] : []),
    ...(leaveType.timeUnitEnable ? [TimeUnit] : []),
  ];
}

/** How many hours a leave may last: whole units that fit into a day of work. */
export function buildLeaveTimeHoursOptions(
  setting: Pick<TeacherApplyLeaveSettingEx, 'leaveTypeMap' | 'dailyWorkMinutes'>,
  leaveTypeId: number,
): number[] {
  const unit = findLeaveType(setting.leaveTypeMap, leaveTypeId).timeUnitInHours;
  if (!unit) return [];
  const hours = Math.floor((setting.dailyWorkMinutes || 0) / 60);
  return Array.from({ length: Math.floor(hours / unit) }, (_, index) => (index + 1) * unit);
}

export const isAbsenceLeave = (leaveType: number | undefined) =>
  leaveType === TeacherLeaveType.Absence;
export const isCompensatoryLeave = (leaveType: number | undefined) =>
  leaveType === TeacherLeaveType.Compensatory;
export const isDelayOrEarlyLeave = (leaveType: number | undefined) =>
  leaveType === TeacherLeaveType.Delay || leaveType === TeacherLeaveType.LeaveEarly;

/** Whether hours of leave reach into the next day; midnight belongs to that. */
export const isLeaveTimeEndOverToday = (start: string, hours: number) =>
  parseInt(start, 10) + hours > 23;

type RequiredRows = Partial<
  Pick<
    TeacherApplyLeaveSetting,
    'overtimeDateRequired' | 'delayOrEarlyTimeRequired' | 'reasonRequired'
  >
>;

/** What keeps a leave from being sent, as a text key; nothing when all is well. */
export function validateLeave(
  leave: Partial<TeacherLeaveApply>,
  setting: RequiredRows | null | undefined,
): string | undefined {
  const { leaveType, leaveTimeStart, leaveTimeHours } = leave;
  const missing = i18nKeys.TEACHER_ATTENDANCE_APPLY_ITEM_REQUIRED;
  if (isCompensatoryLeave(leaveType) && setting?.overtimeDateRequired && !leave.overtimeDate) {
    return missing;
  }
  if (
    isDelayOrEarlyLeave(leaveType) &&
    setting?.delayOrEarlyTimeRequired &&
    !leave.delayOrEarlyTime
  ) {
    return missing;
  }
  if (leave.leavePeriod === TeacherLeavePeriod.TimeUnit) {
    if (!leaveTimeStart || !leaveTimeHours) return missing;
    if (isLeaveTimeEndOverToday(leaveTimeStart, leaveTimeHours)) {
      return i18nKeys.TEACHER_ATTENDANCE_APPLY_LEAVE_TIME_INVALID;
    }
  }
  return setting?.reasonRequired && !leave.reason ? missing : undefined;
}

/** Both ends belong to the range. */
export function isNotInSummerRange({ startDate, endDate }: SummerRange, day: DateLike): boolean {
  const text = getLocalDay(day);
  return text < getLocalDay(startDate) || text > getLocalDay(endDate);
}

/** "2024/04/01" and the text key of "月曜日". */
export function getDateWeekInfo(date: DateLike) {
  const day = toLocal(date);
  return { date: getDateStrForUI(day), week: weekDayText(day) };
}

type LeaveTime = Pick<TeacherLeaveApply, 'leaveTimeStart' | 'leaveTimeHours'>;

/** Counts on past midnight, which is refused anyway. */
export function getLeaveTimeEnd({ leaveTimeStart, leaveTimeHours }: LeaveTime): string {
  if (!leaveTimeStart || !leaveTimeHours) return '';
  const [hour = '', minute = ''] = leaveTimeStart.split(':');
  return `${String(parseInt(hour, 10) + leaveTimeHours).padStart(2, '0')}:${minute}`;
}

/** "09:00 ~ 11:00（2時間）" */
export function getLeaveTimeRange(leave: LeaveTime, t: (key: string) => string): string {
  const { leaveTimeStart, leaveTimeHours } = leave;
  if (!leaveTimeStart || !leaveTimeHours) return '';
  const hours = `（${leaveTimeHours}${t(i18nKeys.TEACHER_ATTENDANCE_TIME_UNIT)}）`;
  return `${getDisplayTime(leaveTimeStart)} ~ ${getLeaveTimeEnd(leave)}${hours}`;
}
