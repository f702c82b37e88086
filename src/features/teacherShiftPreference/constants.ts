import { WEEKS } from '@/common/constant/time';
import { enumeration, type EnumValue } from '@/common/enumeration';
import { i18nKeys } from '@/i18n';

export const TeacherShiftPreferenceStatus = enumeration({
  NotCreated: 1,
  Pending: 2,
  Submitted: 3,
});
export type TeacherShiftPreferenceStatus = EnumValue<typeof TeacherShiftPreferenceStatus>;

/** The weekdays as calendars number them, and any public holiday. */
export const WeekdayAndHoliday = enumeration({
  Sunday: 0,
  Monday: 1,
  Tuesday: 2,
  Wednesday: 3,
  Thursday: 4,
  Friday: 5,
  Saturday: 6,
  Holiday: 7,
});

/** By their number. */
export const WEEKS_AND_HOLIDAY = [
  ...WEEKS.map(({ id, name, nameAlias }) => ({ id, name, nameAlias })),
  { id: WeekdayAndHoliday.Holiday, name: '祝日', nameAlias: '祝' },
];

/** What a range of times starts from. */
export const DEFAULT_SHIFT_TIME_RANGE = { startTime: '09:00', endTime: '18:00' };

export const SHIFT_PREFERENCE_FG_COLOR = '#5BABE1';

const open = { text: '未提出', bgColor: '#E8E8E8', fgColor: '#A58DA5' };

export const TEACHER_SHIFT_PREFERENCE_STATUS_MAP = {
  [TeacherShiftPreferenceStatus.NotCreated]: open,
  [TeacherShiftPreferenceStatus.Pending]: open,
  [TeacherShiftPreferenceStatus.Submitted]: {
    text: '提出済',
    bgColor: '#E0F0FE',
    fgColor: '#75AEED',
  },
};

/** Why the service refuses a wish. */
export const errMsgMapping: ReadonlyMap<string, string> = new Map([
  ['SET_PREFERENCE_ERROR_HAS_SUBMITTED', i18nKeys.TEACHER_PREFERENCE_HAS_SUBMITTED],
  ['SET_PREFERENCE_ERROR_HAS_LEAVE_HOPE', i18nKeys.TEACHER_PREFERENCE_HAS_LEAVE_HOPE],
  ['SET_PREFERENCE_ERROR_HAS_LEAVE_APPLY', i18nKeys.TEACHER_PREFERENCE_HAS_LEAVE_APPLY],
  ['SET_PREFERENCE_ERROR_HAS_OVERTIME_APPLY', i18nKeys.TEACHER_PREFERENCE_HAS_OVERTIME_APPLY],
  ['SET_PREFERENCE_ERROR_HAS_TIME', i18nKeys.TEACHER_PREFERENCE_HAS_TIME],
  ['LEAVE_APPLY_SETTING_NOT_FOUND', i18nKeys.TEACHER_PREFERENCE_LEAVE_APPLY_SETTING_NOT_FOUND],
  [
    'LEAVE_APPLY_SETTING_PUBLISH_REQUIRED',
    i18nKeys.TEACHER_PREFERENCE_LEAVE_APPLY_SETTING_PUBLISH_REQUIRED,
  ],
  ['LEAVE_SUMMER_RANGE_NOT_AVAILABLE', i18nKeys.TEACHER_ATTENDANCE_SUMMER_RANGE_NOT_AVAILABLE],
  ['LEAVE_OUT_OF_SUMMER_RANGE', i18nKeys.TEACHER_ATTENDANCE_NOT_IN_SUMMER_RANGE],
  ['LEAVE_REMAIN_HOLIDAY_INSUFFICIENT', i18nKeys.TEACHER_ATTENDANCE_LEAVE_HOLIDAY_NOT_ENOUGH],
  ['LEAVE_TYPE_NOT_FOUND', i18nKeys.TEACHER_ATTENDANCE_LEAVE_TYPE_NOT_FOUND],
  ['SET_PREFERENCE_ERROR_OVER_DEADLINE_DATE', i18nKeys.TEACHER_PREFERENCE_OVER_DEADLINE_DATE],
]);

/** Of what concerns the wished time of a day. */
export const PREFERENCE_TIME_COLOR = { back: '#e0f5fe', fore: '#13a3d5' };
