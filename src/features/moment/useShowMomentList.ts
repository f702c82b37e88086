import { CommonActions } from '@react-navigation/native';
import { getRouteByName } from '@/components/goBack';
import { useLeaveScreen, useNavigation } from '@/core/navigation';
import type { MomentTab } from './routes';

/**
 * Leads from the editor to the lists and their tab. Whoever has gone on to another screen stays there, and
 * finds the tab later.
 */
export function useShowMomentList() {
  const navigation = useNavigation();
  const { leaveScreen, leaveTwoScreens, replaceScreen } = useLeaveScreen();
  return (initTab: MomentTab, isFromDetail: boolean) => {
    const params = { initTab, timeUpdateInitTab: Date.now() };
    const list = getRouteByName(navigation, 'moment');
    if (!list) {
      replaceScreen('moment', params);
      return;
    }
    navigation.dispatch({ ...CommonActions.setParams(params), source: list.key });
    // The draft that stands below has been sent, or looks otherwise now.
    if (isFromDetail) leaveTwoScreens();
    else leaveScreen();
  };
}
