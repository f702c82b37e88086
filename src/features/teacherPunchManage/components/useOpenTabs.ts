import { useLeaveScreen, useNavigation } from '@/core/navigation';

/**
 * Leaves the station for the tabs. Where the device has started on it they are not below, and take its
 * place: its codes would otherwise be renewed for ever.
 */
export function useOpenTabs() {
  const navigation = useNavigation();
  const { replaceScreen } = useLeaveScreen();
  return () => {
    const hasTabs = navigation.getState().routes.some(({ name }) => name === 'rootTabs');
    if (hasTabs) navigation.navigate('rootTabs');
    else replaceScreen('rootTabs');
  };
}
