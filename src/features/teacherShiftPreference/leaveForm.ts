import { TeacherLeavePeriod } from '@/common/constant';
import {
  buildLeavePeriods,
  buildLeaveTimeHoursOptions,
  getSortedLeaveTypeSettingList,
  isAbsenceLeave,
  isCompensatoryLeave,
  isDelayOrEarlyLeave,
  type TeacherApplyLeaveSettingEx,
} from '@/core/records/staffApplications';
import type { TeacherLeaveTypeSetting } from '@/core/teacher';
import { isApplyLeave } from './rules';
import type { PreferenceLeave, ShiftPreferenceDay } from './types';

type LeaveSetting = TeacherApplyLeaveSettingEx | null | undefined;

/** A leave as it is being typed; nothing is chosen at first. */
export type LeaveDraft = Partial<
  Pick<
    PreferenceLeave,
    | 'leaveTypeId'
    | 'leaveType'
    | 'leavePeriod'
    | 'leaveTimeStart'
    | 'leaveTimeHours'
    | 'overtimeDate'
  >
> & { reason: string };

/** What the day holds; the leave that was applied for counts, even beside a wish. */
export function toDraft({ applyLeave, preferenceLeave }: ShiftPreferenceDay): LeaveDraft {
  const leave = isApplyLeave(applyLeave) ? applyLeave : preferenceLeave;
  return {
    leaveTypeId: leave?.leaveTypeId,
    leaveType: leave?.leaveType,
    leavePeriod: leave?.leavePeriod ?? undefined,
    leaveTimeStart: leave?.leaveTimeStart?.slice(0, 5),
    leaveTimeHours: leave?.leaveTimeHours ?? undefined,
    overtimeDate: leave?.overtimeDate ?? undefined,
    reason: leave?.reason ?? '',
  };
}

/** A saved leave keeps its type, also when that is no longer offered. */
export const getLeaveTypeList = (setting: LeaveSetting, savedTypeId: number | undefined) =>
  getSortedLeaveTypeSettingList(setting)
    .filter(({ id, enable }) => enable || id === savedTypeId)
    .filter(({ type }) => !isDelayOrEarlyLeave(type));

export const chooseType = ({ id, type }: TeacherLeaveTypeSetting) => ({
  leaveTypeId: id,
  leaveType: type,
});

/** Chooses what has to be chosen: a type, a period that the type offers, and some hours. */
export function settleDraft(
  draft: LeaveDraft,
  {
    setting,
    types,
    isEdit,
  }: { setting: LeaveSetting; types: TeacherLeaveTypeSetting[]; isEdit: boolean },
): LeaveDraft {
  const [firstType] = types;
  const chosen = draft.leaveTypeId || !firstType ? draft : { ...draft, ...chooseType(firstType) };
  const leaveType = types.find(({ id }) => id === chosen.leaveTypeId);
  const periods = leaveType ? buildLeavePeriods(leaveType) : [];
  const { AllDay, TimeUnit } = TeacherLeavePeriod;

  let { leavePeriod, leaveTimeHours } = chosen;
  if (!periods.some((period) => period === leavePeriod)) {
    leavePeriod = periods.includes(AllDay) ? AllDay : (periods[0] ?? leavePeriod);
  }
  if (isEdit && leavePeriod === TimeUnit && !leaveTimeHours && setting && leaveType) {
    [leaveTimeHours] = buildLeaveTimeHoursOptions(setting, leaveType.id);
  }
  return { ...chosen, leavePeriod, leaveTimeHours };
}

/** Whether all is there that the leave needs, days that are left among them. */
export function isLeaveComplete(
  draft: LeaveDraft,
  setting: LeaveSetting,
  remainHolidayDays = 0,
): boolean {
  const { leaveType, leavePeriod, leaveTimeStart, leaveTimeHours, overtimeDate, reason } = draft;
  const isAbsence = isAbsenceLeave(leaveType);
  if (isCompensatoryLeave(leaveType) && setting?.overtimeDateRequired && !overtimeDate)
    return false;
  if (setting?.reasonRequired && !reason) return false;
  if (!isAbsence && !leavePeriod) return false;
  if (leavePeriod === TeacherLeavePeriod.TimeUnit && !(leaveTimeStart && leaveTimeHours)) {
    return false;
  }
  return isAbsence || remainHolidayDays > 0;
}
