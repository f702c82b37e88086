import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { lazyScreen } from '@/components/lazyScreen';
import { colors } from '@/components/tokens';
import { writeFCMTestLog } from '@/core/deviceReports';
import type { Routes } from '@/core/navigation';
import { useAuthCompleted } from '@/core/session';
import { navReadySlice, useDispatch, useSelector } from '@/core/store';
import { Home } from '@/features/home/routes';
import { analytics } from '@/platform/analytics';
import { UnAuthenticated } from '../UnAuthenticated';
import { pageHistory } from './pageHistory';
import { useAppLinks } from './useAppLinks';
import { useAppVersionCheck } from './useAppVersionCheck';
import { useNotificationsPermission } from './useNotificationsPermission';

/** Half of the app's first code serves only those who are signed in. */
const Authenticated = lazyScreen(() =>
  import('../Authenticated').then((room) => room.Authenticated),
);

/** From the sign-in screen to the first letters that are typed there. */
const TYPING_DELAY = 1000;

/** Fetches what comes after the sign-in: for a known account at once, else while its data are typed. */
function usePreparedHome(isKnown: boolean) {
  useEffect(() => {
    const prepare = () => void Promise.all([Authenticated.preload(), Home.preload()]);
    const timer = setTimeout(prepare, isKnown ? 0 : TYPING_DELAY);
    return () => clearTimeout(timer);
  }, [isKnown]);
}

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.background.secondary },
};

export function AppNavigator() {
  useAppVersionCheck();
  useNotificationsPermission();
  const isSignedIn = useAuthCompleted();
  usePreparedHome(useSelector(({ auth }) => auth.token !== ''));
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
      {isSignedIn ? <Authenticated /> : <UnAuthenticated />}
    </NavigationContainer>
  );
}
