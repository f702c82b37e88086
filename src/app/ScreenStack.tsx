import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactElement, useState } from 'react';
import { useNavStackLogForCrashlytics } from '@/core/crashReports';
import {
  type RouteEntry,
  type RouteName,
  ScreenCode,
  type ScreenList,
  withoutFinished,
} from '@/core/navigation';
import { ScreenFocus } from './ScreenFocus';

const Stack = createNativeStackNavigator<ScreenList>();

const drawScreen = ({ children }: { children: ReactElement }) => (
  <ScreenFocus>{children}</ScreenFocus>
);

interface ScreenStackProps {
  routes: RouteEntry[];
  /** Asked once: a later change does not move the open stack. */
  getFirstRoute: () => RouteName;
}

/** One stack of screens, each loaded when it is first opened. */
export function ScreenStack({ routes, getFirstRoute }: ScreenStackProps) {
  const [firstRoute] = useState(getFirstRoute);
  useNavStackLogForCrashlytics();
  const prepare = async (name: RouteName) =>
    routes.find((route) => route.name === name)?.component.preload?.();

  return (
    <ScreenCode value={prepare}>
      <Stack.Navigator
        UNSTABLE_router={withoutFinished}
        initialRouteName={firstRoute}
        screenLayout={drawScreen}
        screenOptions={{ headerShown: false, animation: 'ios_from_right' }}
      >
        {routes.map((route) => (
          <Stack.Screen key={route.name} {...route} />
        ))}
      </Stack.Navigator>
    </ScreenCode>
  );
}
