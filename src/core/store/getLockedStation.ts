import { store } from './store';

/** The station to which the device is locked, if it is; that of the staff wins. */
export function getLockedStation() {
  const { teacherPunchSetting, punchSetting } = store.getState();
  if (teacherPunchSetting.lock) return 'teacherPunchManage';
  return punchSetting.lock ? 'punch' : undefined;
}
