import { isAndroid13OrAbove, isIos } from '@/core/appInfo';
import { notifications } from '@/platform/notifications';
import { permissions } from '@/platform/permissions';
import { push } from '@/platform/push';

/** The number on the app's icon. */
export const getBadgeCount = (): Promise<number> => notifications.getBadgeCount();
export const setBadgeCount = (count: number): Promise<void> => notifications.setBadgeCount(count);

export async function hasNotificationsPermission(): Promise<boolean> {
  const status = await permissions.check('notifications');
  return status === 'granted' || status === 'limited';
}

export async function requestNotificationsPermission(): Promise<void> {
  if (isIos) await push.requestPermission();
  else if (isAndroid13OrAbove) await permissions.request('notifications');
}
