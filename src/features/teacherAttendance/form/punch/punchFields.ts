import type { BizLogContent } from '@/common/bizLog';
import { TeacherPunchMode, TeacherPunchActionTypeEnum } from '@/common/constant';
import { getDateStrForUI, getDayInstant, getDisplayTime } from '@/common/dates';
import type { TeacherApplyPunchSetting, TeacherPunchApply } from '@/core/records/staffApplications';
import { getPunchActionLabelName } from '@/core/records/staffPunches';
import type { TeacherWorksSetting } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { toDayStart } from '../days';

interface PunchFields {
  date: Date;
  action: TeacherPunchActionTypeEnum;
  /** "HH:mm", or nothing. */
  time: string;
  reason: string;
}

/** Where rests are punched, they can be corrected too. */
export function buildPunchActions(
  works: Pick<TeacherWorksSetting, 'punchMode'> | undefined,
): TeacherPunchActionTypeEnum[] {
  const { punchStart, punchEnd, punchRestStart, punchRestEnd } = TeacherPunchActionTypeEnum;
  const hasRest = works?.punchMode === TeacherPunchMode.WithRest;
  return [punchStart, punchEnd, ...(hasRest ? [punchRestStart, punchRestEnd] : [])];
}

export const readFields = (punch: TeacherPunchApply): PunchFields => ({
  date: toDayStart(punch.punchDate),
  action: punch.punchAction,
  time: getDisplayTime(punch.punchTime) ?? '',
  reason: punch.reason ?? '',
});

export const toPunchApply = ({ date, action, time, reason }: PunchFields): TeacherPunchApply => ({
  punchAction: action,
  punchDate: getDayInstant(date),
  punchTime: time,
  reason,
});

/** What keeps the correction from being sent, as a text key. */
export function validate(
  { punchDate, punchTime, reason }: Partial<TeacherPunchApply>,
  setting: Partial<TeacherApplyPunchSetting> | null | undefined,
): string | undefined {
  const isMissing =
    (setting?.punchDateRequired && !punchDate) ||
    (setting?.punchTimeRequired && !punchTime) ||
    (setting?.reasonRequired && !reason);
  return isMissing ? i18nKeys.TEACHER_ATTENDANCE_APPLY_ITEM_REQUIRED : undefined;
}

export const describePunch = (
  { date, action, time, reason }: PunchFields,
  works: TeacherWorksSetting | undefined,
): BizLogContent => ({
  操作: '打刻修正申請',
  対象日: getDateStrForUI(date),
  打刻種類: works && getPunchActionLabelName(works, action),
  時間: time,
  理由: reason,
});
