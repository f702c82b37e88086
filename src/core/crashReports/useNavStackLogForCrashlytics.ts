import {
  type NavigationContainerRef,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { crashReports } from '@/platform/crashReports';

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
