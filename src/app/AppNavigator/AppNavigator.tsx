import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { lazy, Suspense, useRef } from 'react';
import { colors } from '@/components/tokens';
import type { Routes } from '@/core/navigation';
import { writeFCMTestLog } from '@/core/reports';
import { useAuthCompleted } from '@/core/session';
import { navReadySlice, useDispatch, useSelector } from '@/core/store';
import { analytics } from '@/platform/analytics';
import { UnAuthenticated } from '../UnAuthenticated';
import { pageHistory } from './pageHistory';
import { useAppLinks } from './useAppLinks';
import { useAppVersionCheck } from './useAppVersionCheck';
import { useNotificationsPermission } from './useNotificationsPermission';

/** Half of the app's first code serves only those who are signed in. */
const Authenticated = lazy(() =>
  import('../Authenticated').then((room) => ({ default: room.Authenticated })),
);

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.background.secondary },
};

export function AppNavigator() {
  useAppVersionCheck();
  useNotificationsPermission();
  const isSignedIn = useAuthCompleted();
  const isReady = useSelector(({ navReady }) => navReady);
  const dispatch = useDispatch();
  const container = useNavigationContainerRef<Routes>();
  useAppLinks(container, isReady);
  const lastLogged = useRef<string | undefined>(undefined);

  function becomeReady() {
    lastLogged.current = container.getCurrentRoute()?.name;
    dispatch(navReadySlice.actions.ready());
    void writeFCMTestLog('nav ready.');
  }

  async function logScreenView() {
    const name = container.getCurrentRoute()?.name;
    if (name && name !== lastLogged.current) {
      await analytics.logScreenView({ screen_name: name, screen_class: name });
    }
    lastLogged.current = name;
  }

  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      linking={pageHistory}
      documentTitle={{ enabled: false }}
      onReady={becomeReady}
      onStateChange={() => void logScreenView()}
    >
      <Suspense>{isSignedIn ? <Authenticated /> : <UnAuthenticated />}</Suspense>
    </NavigationContainer>
  );
}
