import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { crashReports } from '@/platform/crashReports';

/** Leaves the way through the screens in the reports. */
export function useNavStackLogForCrashlytics() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        const route = state.routes[state.index];
        if (route) crashReports.log(`Navigated to ${route.name}`);
      }),
    [navigation],
  );
}
