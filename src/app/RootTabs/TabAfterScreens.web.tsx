import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useState } from 'react';

/**
 * Lets the tabs hear one step later which of them is asked for. A step that closes screens and changes
 * the tab at once would put the new tab in the place of the old one in the browser's history, and the
 * next Back would leave the app.
 */
export function TabAfterScreens({ children }: { children: ReactNode }) {
  const route = useContext(NavigationRouteContext);
  const params = route?.params;
  const [heard, setHeard] = useState(params);
  useEffect(() => {
    const timer = setTimeout(() => setHeard(params));
    return () => clearTimeout(timer);
  }, [params]);
  return (
    <NavigationRouteContext value={route && { ...route, params: heard }}>
      {children}
    </NavigationRouteContext>
  );
}
