import { ColorValue } from '@/common/constant';
import { getDisplayTime } from '@/common/dates';
import type { ShiftPatternMap, TeacherShift, TeacherShiftPattern } from './types';

/** A shift outlives its pattern, and has no name then. */
export function findShiftPattern(
  patterns: ShiftPatternMap,
  id = 0,
): Omit<TeacherShiftPattern, 'institutionId'> {
  return (
    patterns[id] ?? { id, name: '', displayShortName: '', code: 1, colorType: ColorValue.black }
  );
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
