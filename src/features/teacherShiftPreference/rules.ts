import { TeacherLeavePeriod } from '@/common/constant';
import { addMonth, dateFormat, getFirstAndLastMonthDay } from '@/common/dates';
import { buildLeavePeriods } from '@/core/records/staffApplications';
import type { TeacherLeaveTypeSetting } from '@/core/teacher';
import { weekDayText } from '@/core/texts';
import { i18nKeys } from '@/i18n';
import type { ApplyLeave, PreferenceLeave, ShiftPreferenceDay } from './types';

/** Wishes are made for the next month. */
export const getDefaultMonthDate = (): Date => addMonth(new Date(), 1);

/** The wishes for a month are due in the month before, at the latest on its last day. */
export function getDeadlineDate(monthDate: Date, deadlineDay: number): Date {
  const { lastDay } = getFirstAndLastMonthDay(addMonth(monthDate, -1));
  const day = Math.min(deadlineDay, lastDay.getDate());
  return new Date(lastDay.getFullYear(), lastDay.getMonth(), day);
}

/** The day of the deadline itself is still open. */
export const isOverDeadline = (
  monthDate: Date,
  deadlineDay: number | null | undefined,
  today: Date,
) => !!deadlineDay && today > getDeadlineDate(monthDate, deadlineDay);

interface LeaveName {
  leavePeriod?: TeacherLeavePeriod | null;
  leaveTimeHours?: number | null;
  shortName: string;
  leaveTypeSetting?: TeacherLeaveTypeSetting;
}

/** "有", or "有(午前)" where the type of leave leaves a choice. */
export function getLeaveShortName({
  leavePeriod,
  leaveTimeHours,
  shortName,
  leaveTypeSetting,
}: LeaveName): string {
  if (!leaveTypeSetting || buildLeavePeriods(leaveTypeSetting).length <= 1) return shortName;
  return leavePeriod === TeacherLeavePeriod.TimeUnit
    ? `${shortName}(${leaveTimeHours ?? ''}H)`
    : `${shortName}(${TeacherLeavePeriod.getDescription(leavePeriod)})`;
}

/** "2025年05月01日  木曜日" */
export const getFormattedDate = (date: Date, translate: (key: string) => string): string =>
  `${dateFormat(date, translate(i18nKeys.QK_CULTURE_DATE_FORMAT_Y_M_D))}  ${translate(weekDayText(date))}`;

export const isApplyLeave = (
  leave: ApplyLeave | PreferenceLeave | undefined,
): leave is ApplyLeave =>
  !!leave && 'leaveApplyId' in leave && typeof leave.leaveApplyId === 'number';

export const isPreferenceSaved = (day: ShiftPreferenceDay): boolean =>
  !!day.applyLeave?.leaveApplyId || !!day.preferenceLeave?.id || !!day.preferenceTime?.id;

/** Whoever has entered an application may change it, as long as the service lets them. */
export function getApplyEditableStatus({
  currentTeacherId,
  canCancel,
  createTeacherId,
  applyTeacherId,
  isInstead,
}: Pick<ApplyLeave, 'canCancel' | 'createTeacherId' | 'applyTeacherId' | 'isInstead'> & {
  currentTeacherId: number | undefined;
}): boolean {
  return canCancel && currentTeacherId === (isInstead ? createTeacherId : applyTeacherId);
}
