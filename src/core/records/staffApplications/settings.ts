import {
  ColorValue,
  TeacherApplyPatternStatus,
  TeacherApplyType,
  TeacherLeaveType,
} from '@/common/constant';
import type { TeacherLeaveTypeSetting, TeacherWorksSetting } from '@/core/teacher';
import type {
  LeaveTypeMap,
  TeacherApplyLeaveSettingEx,
  TeacherApplyParts,
  TeacherApplySetting,
  TeacherApplySettingEx,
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

/** A leave setting learns what the works setting says about leave; the others stay as they are. */
export function buildTeacherApplySettingEx(
  setting: TeacherApplySetting,
  leave: { dailyWorkMinutes: TeacherWorksSetting['dailyWorkMinutes']; leaveTypeMap: LeaveTypeMap },
): TeacherApplySettingEx {
  const { leaveSetting, ...rest } = setting;
  if (setting.type !== TeacherApplyType.Leave || !leaveSetting) return rest;
  return { ...rest, leaveSetting: { ...leaveSetting, ...leave } };
}

/** An institution may keep forms that it has closed; an application by one of those is refused. */
export function findLeaveSetting(settings: TeacherApplySettingEx[] = []) {
  const leaves = settings.filter(({ type }) => type === TeacherApplyType.Leave);
  return leaves.find(({ status }) => status === TeacherApplyPatternStatus.IsPublic) ?? leaves[0];
}

export const getLeaveTypeSetting = (
  { leaveApply }: TeacherApplyParts,
  applySetting: TeacherApplySettingEx | undefined,
) => findLeaveType(applySetting?.leaveSetting?.leaveTypeMap, leaveApply?.leaveTypeId ?? 0);

/** All of them in the institution's order, also those that are not offered. */
export function getSortedLeaveTypeSettingList(
  leaveSetting: Pick<TeacherApplyLeaveSettingEx, 'leaveTypeMap'> | null | undefined,
): TeacherLeaveTypeSetting[] {
  return Object.values(leaveSetting?.leaveTypeMap ?? {})
    .filter((leaveType) => leaveType !== undefined)
    .toSorted((a, b) => Number(a.code) - Number(b.code) || a.id - b.id);
}

/** A leave is called by its type, everything else by its setting. */
export function getTitle(setting: TeacherApplySettingEx | undefined, leaveTypeId = 0): string {
  if (setting?.type !== TeacherApplyType.Leave) return setting?.name ?? '';
  return findLeaveType(setting.leaveSetting?.leaveTypeMap, leaveTypeId).name;
}
