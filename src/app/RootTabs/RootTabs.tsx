import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { useNavigationState, useRoute } from '@react-navigation/native';
import { type ReactElement, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hiddenPage } from '@/components/Pager/paging';
import { colors } from '@/components/tokens';
import type { ScreenList } from '@/core/navigation';
import { untilIdle } from '@/core/untilIdle';
import { CalendarPage } from '@/features/calendar/routes';
import { useHomeGuide } from '@/features/home';
import { useCheckSystemExpirationNotice, useCheckSystemMessage } from '@/features/systemMessages';
import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { genScreenOptions } from './genScreenOptions';
import { TabAfterScreens } from './TabAfterScreens';
import { useBadge } from './useBadge';
import { useIpCheck } from './useIpCheck';
import { useRootTabsRoutes } from './useRootTabsRoutes';

const Tab = createBottomTabNavigator<ScreenList>();

const { primary: backgroundColor } = colors.background;
const TAB_BAR_HEIGHT = 56;

export const tabScreenOptions: BottomTabNavigationOptions = {
  tabBarVisibilityAnimationConfig: { show: { animation: 'timing', config: { delay: 100 } } },
};

/** Those behind the open one stay drawn, where neither keys nor screen readers are to find them. */
function TabPage({ children }: { children: ReactElement }) {
  const { key } = useRoute();
  const isShown = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  return (
    <View style={styles.page} {...(!isShown && hiddenPage)}>
      {children}
    </View>
  );
}

const drawTab = ({ children }: { children: ReactElement }) => <TabPage>{children}</TabPage>;

function logTab(name: string) {
  crashReports.log(`Current tab: ${name}`);
  void analytics.logScreenView({ screen_name: name, screen_class: name });
}

/** Home goes first, with all that it asks for. */
const CALENDAR_DELAY = 2000;

function usePreparedCalendar() {
  useEffect(() => {
    const timer = setTimeout(
      () => void untilIdle(CALENDAR_DELAY).then(CalendarPage.preload),
      CALENDAR_DELAY,
    );
    return () => clearTimeout(timer);
  }, []);
}

export function RootTabs() {
  const badge = useBadge();
  const { TourGuideZone } = useHomeGuide();
  const routes = useRootTabsRoutes();
  const { bottom } = useSafeAreaInsets();
  useIpCheck();
  usePreparedCalendar();
  useCheckSystemExpirationNotice();
  useCheckSystemMessage();

  return (
    <TabAfterScreens>
      <Tab.Navigator
        initialRouteName="home"
        screenLayout={drawTab}
        screenOptions={genScreenOptions({ badge, TourGuideZone })}
        screenListeners={{
          state: ({ data: { state } }) => {
            const route = state.routes[state.index];
            if (route) logTab(route.name);
          },
        }}
      >
        {routes.map(({ name, component }) => (
          <Tab.Screen
            key={name}
            name={name}
            component={component}
            options={{
              ...tabScreenOptions,
              tabBarStyle: { height: TAB_BAR_HEIGHT + bottom, backgroundColor },
              // The chat loads with the tabs, so that it is there when it is opened.
              lazy: name !== 'chat',
            }}
          />
        ))}
      </Tab.Navigator>
    </TabAfterScreens>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
