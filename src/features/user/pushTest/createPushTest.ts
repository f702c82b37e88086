import type { BizLogContent } from '@/common/bizLog';
import { hasNotificationsPermission, requestNotificationsPermission } from '@/core/appIcon';
import { appName, isAndroid, isIos } from '@/core/appInfo';
import {
  type AppInformationRecord,
  getDefaultRecordAppInformationData,
  recordAppInfo,
  reportFCMToken,
} from '@/core/deviceReports';
import { store } from '@/core/store';
import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { testFcmPush } from '../api';
import { describeError, exactly, startLog } from './log';
import type { OnProgress, ProgressKind, PushTestResult } from './types';

const WAITING_SECONDS = 30;

async function note({ extra }: AppInformationRecord, name: string, check: () => Promise<unknown>) {
  try {
    extra[name] = await check();
  } catch (error) {
    extra[`${name}Err`] = describeError(error);
  }
}

/** Asks for the permission where it is missing, and adds to the report what the device tells. */
async function checkDevice(report: AppInformationRecord) {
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

async function getToken() {
  const token = await push.getToken();
  if (!token) throw new Error('The device has no push token.');
  return token;
}

/** One run, from the device's permission to the arrival of the service's test message. */
export function createPushTest(onProgress: OnProgress) {
  const { user, institution } = store.getState().auth;
  const email = user?.email ?? '';
  const report = getDefaultRecordAppInformationData(email, institution?.id ?? 0, 'usePushTest');
  const endLog = startLog('プッシュ通知テスト', { operation: 'Test Started' });
  let isOver = false;
  let countdown: ReturnType<typeof setInterval> | undefined;

  function stop() {
    isOver = true;
    clearInterval(countdown);
  }

  /** Whatever comes first ends the run; what comes later changes nothing. */
  function close(log: BizLogContent): boolean {
    if (isOver) return false;
    stop();
    void endLog(log);
    return true;
  }

  function fail(res: PushTestResult, log: BizLogContent, kind: ProgressKind = 'reject') {
    if (!close(log)) return;
    recordAppInfo(report).catch(() => {
      // Support has to do without; the teacher sees the result all the same.
    });
    onProgress(kind, { rest: 0, res });
  }

  function countDown() {
    let rest = WAITING_SECONDS;
    const tick = () => {
      if (rest === 0) fail('TIMEOUT', exactly({ タイムアウト: true }), 'resolve');
      else onProgress('pending', { rest, res: 'PENDING' });
      rest -= 1;
    };
    countdown = setInterval(tick, 1000);
    tick();
  }

  /** Gives nothing once the run is over, be it by a failure of this step. */
  async function step<Result>(
    work: () => Promise<Result>,
    res: PushTestResult,
    describe: (errorText: string) => BizLogContent,
  ): Promise<{ result: Result } | undefined> {
    try {
      const result = await work();
      return isOver ? undefined : { result };
    } catch (error) {
      fail(res, describe(describeError(error)));
      return undefined;
    }
  }
  const failedIn = (name: string) => (text: string) => ({ error: `Failed in ${name}${text}` });

  async function start() {
    const device = await step(
      () => checkDevice(report),
      'PERMISSION_ERROR',
      (text) => ({ 'hasPermission error': text }),
    );
    if (!device) return;
    if (!report.openNotice) {
      fail('NO_PERMISSION', { NotificationEnabled: false, ...(isIos && device.result) });
      return;
    }

    const token = await step(getToken, 'GET_INSTANCEID_FAILED', failedIn('getInstanceId'));
    if (!token) return;
    report.firebase.iidToken = token.result;

    countDown();
    const isKnown = await step(
      () => reportFCMToken(token.result, email, 'checkNotificationPermission'),
      'REPORT_TOKEN_FAILED',
      failedIn('reportToken'),
    );
    if (!isKnown) return;

    const sending = await step(
      () => testFcmPush(appName, token.result),
      'PUSH_FAILED',
      failedIn('fcmPushTest'),
    );
    if (!sending || sending.result?.successCount) return;
    report.extra.fcmPushTest = sending.result;
    fail('PUSH_FAILED_SUCCESS_COUNT_IS_0', { error: 'Failed in successCount <= 0' });
  }
  return { start, stop, close };
}
