import { TeacherApplyAdmitStatus, TeacherApplyType } from '@/common/constant';
import { teacherApplyManage } from '@/components/drawings/teacherApplyManage';
import type { GlyphName } from '@/components/Icon';
import { colors, ColorValue, WORKS_COLOR_VALUE_MAPPING } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

const { Pending, Approved, Rejected } = TeacherApplyAdmitStatus;

/** Of a type of leave or a pattern of shifts, by its `ColorValue` number; black without one. */
export const getLeaveColor = (color: number | null | undefined): string =>
  WORKS_COLOR_VALUE_MAPPING[color ?? ColorValue.black] ?? '#000000';

/** A badge only says what is not settled yet. */
export function getApplyAdmitStatusColor(
  status: TeacherApplyAdmitStatus,
  forBadge: boolean,
): string | undefined {
  if (status === Approved && forBadge) return undefined;
  return {
    [Pending]: colors.ui.primary,
    [Approved]: colors.ui.green,
    [Rejected]: colors.ui.primaryRed,
  }[status];
}

export const statusNameMap: Readonly<Record<TeacherApplyAdmitStatus, string>> = {
  [Pending]: i18nKeys.TEACHER_APPLY_MANAGE_TAB_PENDING,
  [Approved]: i18nKeys.TEACHER_APPLY_MANAGE_TAB_APPROVED,
  [Rejected]: i18nKeys.TEACHER_APPLY_MANAGE_TAB_REJECTED,
};

export const statusIconMap: Readonly<Record<TeacherApplyAdmitStatus, GlyphName>> = {
  [Pending]: 'zt-submitted',
  [Approved]: 'zt-approved',
  [Rejected]: 'zt-reject',
};

export const applySvgMap = {
  [TeacherApplyType.Leave]: teacherApplyManage.leaveApply,
  [TeacherApplyType.Punch]: teacherApplyManage.punchApply,
  [TeacherApplyType.Overtime]: teacherApplyManage.overtimeApply,
};
