import {
  TeacherApplyPatternStatus,
  TeacherApplyType,
  TeacherLeavePeriod,
  TeacherLeaveType,
} from '@/common/constant';
import { getLocalDay, type DateLike } from '@/common/dates';
import type { TeacherLeaveTypeSetting } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { findLeaveType } from '../lookups';
import type {
  SummerRange,
  TeacherApplyLeaveSetting,
  TeacherApplyLeaveSettingEx,
  TeacherApplyParts,
  TeacherApplySettingEx,
  TeacherLeaveApply,
} from '../types';

/** An institution may keep forms that it has closed; an application by one of those is refused. */
export function findLeaveSetting(settings: TeacherApplySettingEx[] = []) {
  const leaves = settings.filter(({ type }) => type === TeacherApplyType.Leave);
  return leaves.find(({ status }) => status === TeacherApplyPatternStatus.IsPublic) ?? leaves[0];
}

export const getLeaveTypeSetting = (
  { leaveApply }: TeacherApplyParts,
  applySetting: TeacherApplySettingEx | undefined,
) => findLeaveType(applySetting?.leaveSetting?.leaveTypeMap, leaveApply?.leaveTypeId ?? 0);

/** All of them in the institution's order, also those that are not offered. */
export function getSortedLeaveTypeSettingList(
  leaveSetting: Pick<TeacherApplyLeaveSettingEx, 'leaveTypeMap'> | null | undefined,
): TeacherLeaveTypeSetting[] {
  return Object.values(leaveSetting?.leaveTypeMap ?? {})
    .filter((leaveType) => leaveType !== undefined)
    .toSorted((a, b) => Number(a.code) - Number(b.code) || a.id - b.id);
}

/** A leave is called by its type, everything else by its setting. */
export function getTitle(setting: TeacherApplySettingEx | undefined, leaveTypeId = 0): string {
  if (setting?.type !== TeacherApplyType.Leave) return setting?.name ?? '';
  return findLeaveType(setting.leaveSetting?.leaveTypeMap, leaveTypeId).name;
}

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
export function validate(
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
