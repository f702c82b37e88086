import { useRoute } from '@react-navigation/native';
import { useLeaveScreen, useNavigation } from '@/core/navigation';

/** Leaves the station for the tabs, whichever screen has opened it. */
export function useOpenTabs() {
  const navigation = useNavigation();
  const { replaceScreen } = useLeaveScreen();
  const { key } = useRoute();
  const getRoutes = () => navigation.getState().routes;

  return {
    /** Whether every way back leads there by itself. */
    areTabsBelow() {
      const routes = getRoutes();
      return routes[routes.findIndex((route) => route.key === key) - 1]?.name === 'rootTabs';
    },
    openTabs() {
      const hasTabs = getRoutes().some(({ name }) => name === 'rootTabs');
      // A device that has started here has none, and its codes would be renewed for ever below them.
      if (!hasTabs) replaceScreen('rootTabs');
      // Not while another way out is still being prevented.
      else setTimeout(() => navigation.navigate('rootTabs'));
    },
  };
}
