import type { StoreKey } from './reducers';

export const unpersistKeys: StoreKey[] = [
  'voice',
  'gotoToday',
  'daycarePwd',
  'busLocation',
  'teacherAttendanceMonthDate',
  'contactBook',
  'navReady',
  'chat',
];

export const unresetKeysWhenLogout: StoreKey[] = [
  'email',
  'lang',
  'introGuide',
  'punchSetting',
  'biometricsLogin',
  'dailytasks',
  'tsAnnouncement',
  'isFirstAppStart',
  'menuCenter',
  'navReady',
];

export const unresetKeysWhenInstitutionChange: StoreKey[] = [
  ...unresetKeysWhenLogout,
  'auth',
  'noRetry',
  'dailytasks',
  'menuCenter',
  'qkFileBox',
  'navReady',
];
