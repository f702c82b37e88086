import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { colors } from '@/components/tokens';
import type { Routes } from '@/core/navigation';
import { useHomeGuide } from '@/features/home';
import { useCheckSystemExpirationNotice, useCheckSystemMessage } from '@/features/systemMessages';
import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { genScreenOptions } from './genScreenOptions';
import { useBadge } from './useBadge';
import { useIpCheck } from './useIpCheck';
import { useRootTabsRoutes } from './useRootTabsRoutes';

const Tab = createBottomTabNavigator<Routes>();

export const tabScreenOptions: BottomTabNavigationOptions = {
  tabBarActiveTintColor: 'gray',
  tabBarInactiveTintColor: 'gray',
  tabBarStyle: { backgroundColor: colors.background.primary },
  tabBarVisibilityAnimationConfig: { show: { animation: 'timing', config: { delay: 100 } } },
};

function logTab(name: string) {
  crashReports.log(`Current tab: ${name}`);
  void analytics.logScreenView({ screen_name: name, screen_class: name });
}

export function RootTabs() {
  const badge = useBadge();
  const { TourGuideZone } = useHomeGuide();
  const routes = useRootTabsRoutes();
  useIpCheck();
  useCheckSystemExpirationNotice();
  useCheckSystemMessage();

  return (
    <Tab.Navigator
      initialRouteName="home"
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
          options={{ ...tabScreenOptions, lazy: name !== 'chat' }}
        />
      ))}
    </Tab.Navigator>
  );
}
