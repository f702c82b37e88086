import { getDateStrForUI, toLocal, type DateLike } from '@/common/dates';
import { weekDayText } from '@/core/texts';
import { getDisplayTime } from '@/features/teacherPunch';
import { i18nKeys } from '@/i18n';
import { findShiftPattern } from '../lookups';
import type { ShiftPatternMap, TeacherLeaveApply, TeacherShift } from '../types';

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

const toRange = (start?: string | null, end?: string | null) =>
  `${getDisplayTime(start) ?? ''}~${getDisplayTime(end) ?? ''}`;

/** "08:30~17:30", or nothing. */
export function getShiftWorkTimeRange(shift: TeacherShift, patterns: ShiftPatternMap): string {
  if (shift.isCustom) return toRange(shift.customStartTime, shift.customEndTime);
  const { startTime, endTime } = findShiftPattern(patterns, shift.patternId);
  return startTime ? toRange(startTime, endTime) : '';
}

export function getShiftRestTimeRange(shift: TeacherShift, patterns: ShiftPatternMap): string {
  const { customRestStartTime, customRestEndTime } = shift;
  if (shift.isCustom) {
    return customRestStartTime ? toRange(customRestStartTime, customRestEndTime) : '';
  }
  const { restStartTime, restEndTime } = findShiftPattern(patterns, shift.patternId);
  return restEndTime ? toRange(restStartTime, restEndTime) : '';
}
