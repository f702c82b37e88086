import { getRouteByName } from '@/components/goBack';
import { useLeaveScreen, useNavigation } from '@/core/navigation';
import { getTabKeyByStatus } from '../tabs';
import type { NoticeStatus } from '../types';

/** Leads from the form to the lists, to the tab of that status; the form does not stay behind them. */
export function useShowNoticeList() {
  const navigation = useNavigation();
  const { leaveScreen, leaveFor, replaceScreen } = useLeaveScreen();
  return (status?: NoticeStatus) => {
    const params = status === undefined ? undefined : { initTabKey: getTabKeyByStatus(status) };
    // Whoever has gone on to another screen stays there.
    if (!navigation.isFocused()) leaveScreen();
    else if (getRouteByName(navigation, 'notice')) leaveFor('notice', params);
    else replaceScreen('notice', params);
  };
}
