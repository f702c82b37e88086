import type { BizLogContent } from '@/common/bizLog';
import { TeacherApplyType, TeacherLeavePeriod } from '@/common/constant';
import { getDisplayTime, getLocalDayForUI } from '@/common/dates';
import {
  findLeaveType,
  type TeacherApplyParts,
  type TeacherApplySettingEx,
  type TeacherLeaveApply,
  type TeacherOvertimeApply,
  type TeacherPunchApply,
} from '@/core/records/staffApplications';
import { getPunchActionLabelName } from '@/core/records/staffPunches';
import type { TeacherWorksSetting } from '@/core/teacher';

export const getLeaveTypeName = (
  leaveTypeId: number,
  leaveSetting: TeacherApplySettingEx['leaveSetting'],
): string => findLeaveType(leaveSetting?.leaveTypeMap, leaveTypeId).name;

function describeLeave(leave: TeacherLeaveApply, setting: TeacherApplySettingEx | undefined) {
  const { leavePeriod, leaveTimeStart, leaveTimeHours, delayOrEarlyTime, overtimeDate } = leave;
  return {
    休暇種類: getLeaveTypeName(leave.leaveTypeId, setting?.leaveSetting),
    休暇区分: leavePeriod ? TeacherLeavePeriod.getDescription(leavePeriod) : undefined,
    対象日: getLocalDayForUI(leave.leaveDate),
    時間: leaveTimeStart ? `${getDisplayTime(leaveTimeStart)}（${leaveTimeHours ?? ''}時間）` : '',
    振替出勤日: overtimeDate ? getLocalDayForUI(overtimeDate) : '',
    時刻: getDisplayTime(delayOrEarlyTime) || undefined,
    理由: leave.reason ?? '',
  };
}

const describePunch = (punch: TeacherPunchApply, works: TeacherWorksSetting | undefined) => ({
  打刻種類: works && getPunchActionLabelName(works, punch.punchAction),
  対象日: getLocalDayForUI(punch.punchDate),
  時間: getDisplayTime(punch.punchTime),
  理由: punch.reason ?? '',
});

const describeOvertime = ({ overtimeDate, leaveDate, reason }: TeacherOvertimeApply) => ({
  休日出勤日: getLocalDayForUI(overtimeDate),
  '振替休日（予定）': leaveDate ? getLocalDayForUI(leaveDate) : undefined,
  理由: reason ?? '',
});

/** What the operation log says of an application that exists. Without its settings only names are missing. */
export function getBizLogCoreContentForTeacherApply(
  application: TeacherApplyParts & { type: TeacherApplyType },
  setting: TeacherApplySettingEx | undefined,
  works: TeacherWorksSetting | undefined,
): BizLogContent {
  const { type, leaveApply, punchApply, overtimeApply } = application;
  if (type === TeacherApplyType.Leave && leaveApply) return describeLeave(leaveApply, setting);
  if (type === TeacherApplyType.Punch && punchApply) return describePunch(punchApply, works);
  if (type === TeacherApplyType.Overtime && overtimeApply) return describeOvertime(overtimeApply);
  return {};
}
