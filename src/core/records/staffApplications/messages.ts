import { i18nKeys } from '@/i18n/i18nKeys';
import type { TextParams } from '@/i18n/translate';
import type { TeacherApplySettingEx } from './types';

const messages = new Map<string, string>([
  ['NO_VALID_ADMIT_FLOW_DETAIL', i18nKeys.TEACHER_ATTENDANCE_APPLY_ADMIT_FLOW_INVALID],
  ['APPLY_NOT_FOUND', i18nKeys.TEACHER_ATTENDANCE_APPLY_NOT_EXISTS],
  ['APPLY_TEACHER_NOT_FOUND', i18nKeys.TEACHER_ATTENDANCE_APPLY_APPLY_TEACHER_NOT_EXIST],
  ['CAN_CANCEL_FALSE', i18nKeys.TEACHER_ATTENDANCE_APPLY_EDIT_FAIL],
  ['SETTING_CLOSED', i18nKeys.TEACHER_ATTENDANCE_APPLY_SETTING_IS_NOT_PUBLICLY],
  ['SETTING_ADMIT_FLOW_INVALID', i18nKeys.TEACHER_ATTENDANCE_APPLY_SETTING_ADMIT_FLOW_INVALID],
  ['PERIOD_MEANWHILE_OVERTIMEDATE_LEAVE', i18nKeys.TEACHER_ATTENDANCE_LEAVE_OVERTIME_INTERSECTION],
  ['LEAVE_TYPE_NOT_FOUND', i18nKeys.TEACHER_ATTENDANCE_LEAVE_TYPE_NOT_FOUND],
  ['PERIOD_REPEAT_LEAVE', i18nKeys.TEACHER_ATTENDANCE_LEAVE_PERIOD_HAS_INTERSECTION],
  ['LEAVE_SUMMER_RANGE_NOT_AVAILABLE', i18nKeys.TEACHER_ATTENDANCE_SUMMER_RANGE_NOT_AVAILABLE],
  ['LEAVE_OUT_OF_SUMMER_RANGE', i18nKeys.TEACHER_ATTENDANCE_NOT_IN_SUMMER_RANGE],
  ['LEAVE_REMAIN_HOLIDAY_INSUFFICIENT', i18nKeys.TEACHER_ATTENDANCE_LEAVE_HOLIDAY_NOT_ENOUGH],
  [
    'LEAVE_COMPENSATORY_OVERTIMEDATE_INVALID',
    i18nKeys.TEACHER_ATTENDANCE_LEAVE_OVERTIME_IS_NOT_AVAILABLE,
  ],
  ['PERIOD_REPEAT_OVERTIMEDATE', i18nKeys.TEACHER_ATTENDANCE_OVERTIME_REPEAT],
  ['OVERTIMEDATE_USE_IN_LEAVE', i18nKeys.TEACHER_ATTENDANCE_LEAVE_OVERTIME_IS_NOT_AVAILABLE],
]);

interface Refused {
  msgKey: string | null | undefined;
  /** That of the application's type. */
  setting: TeacherApplySettingEx | undefined;
  t: (key: string, params?: TextParams) => string;
}

/** Why the service refused to save an application: a text key, a finished text, or nothing known. */
export function getDisplayMessage({ msgKey, setting, t }: Refused): string | undefined {
  const { leaveSetting, overtimeSetting } = setting ?? {};
  switch (msgKey) {
    case 'LEAVE_COMPENSATORY_OVERTIMEDATE_REQUIRED':
      return t(i18nKeys.TEACHER_ATTENDANCE_LEAVE_OVERTIME_IS_REQUIRED, {
        overtimeDateTitle: leaveSetting?.overtimeDateTitle,
      });
    case 'OVERTIMEDATE_YEAR_SHOULD_PRECEDE_LEAVEDATE_YEAR':
      return t(i18nKeys.TEACHER_ATTENDANCE_OVERTIME_IS_LESS_THAN_LEAVE_DATE_YEAR, {
        leaveDateTitle: overtimeSetting?.leaveDateTitle,
        overtimeDateTitle: overtimeSetting?.overtimeDateTitle,
      });
    default:
      return messages.get(msgKey ?? '');
  }
}
