import { getDisplayTime } from '@/common/dates';
import { findShiftPattern } from './lookups';
import type { ShiftPatternMap, TeacherShift } from './types';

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
