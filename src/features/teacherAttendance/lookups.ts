import { ColorValue } from '@/common/constant';
import type { ShiftPatternMap, TeacherShiftPattern } from './types';

/** The same for the pattern of a shift. */
export function findShiftPattern(
  patterns: ShiftPatternMap,
  id = 0,
): Omit<TeacherShiftPattern, 'institutionId'> {
  return (
    patterns[id] ?? { id, name: '', displayShortName: '', code: 1, colorType: ColorValue.black }
  );
}
