import { hasNotificationsPermission, requestNotificationsPermission } from '@/core/appIcon';
import { isAndroid } from '@/core/appInfo';
import type { AppInformationRecord } from '@/core/deviceReports';
import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { describeError } from './describeError';

async function note({ extra }: AppInformationRecord, name: string, check: () => Promise<unknown>) {
  try {
    extra[name] = await check();
  } catch (error) {
    extra[`${name}Err`] = describeError(error);
  }
}

/** Asks for the permission where it is missing, and adds to the report what the device tells. */
export async function checkDevice(report: AppInformationRecord) {
  if (!(await hasNotificationsPermission())) await requestNotificationsPermission();
  const settings = await notifications.getSettings();
  report.extra.settings = settings;
  report.openNotice = await notifications.isAuthorized();
  if (isAndroid) {
    await note(report, 'googlePlayServiceStatus', push.getServiceStatus);
    await note(report, 'isBackgroundRestricted', push.isBackgroundRestricted);
  }
  return settings;
}
