import { DaycareType } from '@/common/constant';
import type { ApplySnapChoices, ApplySnapDetail } from '../types';
import { type FormSource, getApplySnapDetailData } from './getApplySnapDetailData';

export interface SnapTime {
  hour: string;
  minute: string;
}

interface UsedTime extends SnapTime {
  /** Off, the time stays for the next time that it is switched on. */
  isUsed: boolean;
}

export interface SnapForm {
  goSchool: UsedTime;
  leaveSchool: UsedTime;
  snack: boolean;
  eatSurvey: boolean;
  milkSurvey: boolean;
  extraClassroom: string;
  remark: string;
}

/** What the form begins with. */
export function createSnapForm(source: FormSource): SnapForm {
  const { group, snap } = source;
  const times = getApplySnapDetailData(source);
  return {
    goSchool: {
      isUsed: times.initCheckGoSchoolDate,
      hour: times.initGoSchoolHour,
      minute: times.initGoSchoolMinute,
    },
    leaveSchool: {
      isUsed: times.initCheckLeaveSchoolDate,
      hour: times.initLeaveSchoolHour,
      minute: times.initLeaveSchoolMinute,
    },
    snack: snap ? Boolean(snap.snack) : false,
    eatSurvey: snap ? Boolean(snap.eatSurvey) : true,
    milkSurvey: snap ? Boolean(snap.milkSurvey) : true,
    extraClassroom: (snap ? snap.extraClassroom : group.detail.extraClassroom?.[0]) ?? '',
    remark: snap?.remark ?? '',
  };
}

/** The service's own word, whatever the language. */
const NOT_USED = '利用なし';

const format = ({ isUsed, hour, minute }: UsedTime) =>
  isUsed && hour ? `${hour}:${minute}` : NOT_USED;

/** What is sent: only what the item lets the parents choose. */
export function buildSnapChoices(
  { daycareType, detail }: FormSource['group'],
  { goSchool, leaveSchool, ...form }: SnapForm,
): ApplySnapChoices {
  const type = daycareType ?? 0;
  const isWholeDay = goSchool.isUsed && leaveSchool.isUsed;
  return {
    ...(DaycareType.hasMorningDaycare(type) && { goSchoolDate: format(goSchool) }),
    ...(DaycareType.hasAfternoonDaycare(type) && { leaveSchoolDate: format(leaveSchool) }),
    ...(type === DaycareType.HolidayDaycare && {
      holiday: isWholeDay ? `${format(goSchool)},${format(leaveSchool)}` : NOT_USED,
    }),
    ...(!!detail.snack && { snack: Number(form.snack) }),
    ...(!!detail.eatSurvey && { eatSurvey: Number(form.eatSurvey) }),
    ...(!!detail.milkSurvey && { milkSurvey: Number(form.milkSurvey) }),
    ...(!!detail.extraClassroom?.length && { extraClassroom: form.extraClassroom }),
    ...(!!detail.remark && { remark: form.remark }),
  };
}

/** What an application holds, as it would be sent. */
export const toChoices = (snap: ApplySnapDetail) =>
  buildSnapChoices(snap.group, createSnapForm({ isEdit: true, group: snap.group, snap }));
