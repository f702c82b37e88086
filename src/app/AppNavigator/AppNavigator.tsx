import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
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

const prepareHome = () => void Promise.all([Authenticated.preload(), Home.preload()]);

/** Fetches what comes after the sign-in while its data are typed. */
const SignIn = () => (
  <View
    onFocus={prepareHome}
    onStartShouldSetResponderCapture={() => {
      prepareHome();
      return false;
    }}
    style={styles.signIn}
  >
    <UnAuthenticated />
  </View>
);

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.background.secondary },
};

export function AppNavigator() {
  useAppVersionCheck();
  useNotificationsPermission();
  const isSignedIn = useAuthCompleted();
  const isKnown = useSelector(({ auth }) => auth.token !== '');
  useEffect(() => {
    if (isKnown) prepareHome();
  }, [isKnown]);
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
      {isSignedIn ? <Authenticated /> : <SignIn />}
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ signIn: { flex: 1 } });
