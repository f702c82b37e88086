import {
  type NavigationContainerRef,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { CurrentConfig } from '@/core/config';
import { getTestLogsWriter } from '@/core/deviceReports/testLog';
import { store, useSelector } from '@/core/store';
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

export function useInstitutionLogForCrashlytics() {
  const institutionId = useSelector(({ auth }) => auth.institution?.id);
  useEffect(() => crashReports.log(`institutionId: ${institutionId}`), [institutionId]);
}

/** Leaves the way through the screens in the reports; to be used beside a navigator, not in it. */
export function useNavStackLogForCrashlytics() {
  const container = useNavigation<NavigationContainerRef<ParamListBase>>();
  useEffect(
    () =>
      container.addListener('state', ({ data: { state } }) => {
        const route = state?.routes[state.index ?? -1];
        if (route) crashReports.log(`Navigated to ${route.name}`);
      }),
    [container],
  );
}
