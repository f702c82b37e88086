import { TeacherApplyType, TeacherLeaveType } from '@/common/constant';
import { ColorValue } from '@/components/tokens';
import type { TeacherLeaveTypeSetting, TeacherWorksSetting } from '@/core/teacher';
import type {
  LeaveTypeMap,
  ShiftPatternMap,
  TeacherApplySetting,
  TeacherApplySettingEx,
  TeacherShiftPattern,
} from './types';

export const mapById = <Item extends { id: number }>(list: readonly Item[] = []) =>
  Object.fromEntries(list.map((item) => [item.id, item])) as Record<number, Item | undefined>;

/** The leave type, or a nameless one that offers nothing where the institution has it no more. */
export function findLeaveType(
  leaveTypes: LeaveTypeMap | undefined,
  id: number,
): TeacherLeaveTypeSetting {
  return (
    leaveTypes?.[id] ?? {
      id,
      code: '0',
      name: '',
      shortName: '',
      type: TeacherLeaveType.Custom,
      color: ColorValue.black,
      enable: false,
      morningCanSet: false,
      morningEnable: false,
      afternoonCanSet: false,
      afternoonEnable: false,
      allDayCanSet: false,
      allDayEnable: false,
      timeUnitCanSet: false,
      timeUnitEnable: false,
    }
  );
}

/** The same for the pattern of a shift. */
export function findShiftPattern(
  patterns: ShiftPatternMap,
  id = 0,
): Omit<TeacherShiftPattern, 'institutionId'> {
  return (
    patterns[id] ?? { id, name: '', displayShortName: '', code: 1, colorType: ColorValue.black }
  );
}

/** A leave setting learns what the works setting says about leave; the others stay as they are. */
export function buildTeacherApplySettingEx(
  setting: TeacherApplySetting,
  leave: { dailyWorkMinutes: TeacherWorksSetting['dailyWorkMinutes']; leaveTypeMap: LeaveTypeMap },
): TeacherApplySettingEx {
  const { leaveSetting, ...rest } = setting;
  if (setting.type !== TeacherApplyType.Leave || !leaveSetting) return rest;
  return { ...rest, leaveSetting: { ...leaveSetting, ...leave } };
}
