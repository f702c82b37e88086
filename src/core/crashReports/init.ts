import { CurrentConfig } from '@/core/config';
import { getTestLogsWriter } from '@/core/deviceReports/testLog';
import { store } from '@/core/store';
import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';

const writeCrashlyticsLog = getTestLogsWriter('Crashlytics');
const { SERVER_NAME } = CurrentConfig;

export function initServerNameForFirebaseCrashlytics() {
  void writeCrashlyticsLog('initFirebaseCrashlytics: ', SERVER_NAME);
  crashReports.setAttribute('serverName', SERVER_NAME);
  crashReports.log('app start.');
}

export function initServerNameForFirebaseAnalytics() {
  void analytics.setDefaultEventParameters({ serverName: SERVER_NAME });
}

/** Without an id, the one of the signed-in account, if there is one. */
export function initUserIdForFirebaseCrashlytics(id = store.getState().auth.user?.id) {
  if (!id) return;
  void writeCrashlyticsLog('initFirebaseCrashlytics userId: ', id);
  crashReports.setUserId(String(id));
}
