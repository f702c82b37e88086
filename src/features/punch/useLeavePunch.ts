import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { getPreviousRoute, getRouteByName, type GoBackHandle } from '@/components/goBack';
import { useStableCallback } from '@/core/hooks';
import { useLeaveScreen, useNavigation } from '@/core/navigation';
import { store } from '@/core/store';
import { onBackKey } from '@/platform/backKey';

/** Back to the menu centre or to Home, also where a locked device has started without them. */
export function useLeavePunch() {
  const navigation = useNavigation();
  const { replaceScreen } = useLeaveScreen();

  function leave(handle?: GoBackHandle) {
    // A locked device shows this screen on its way to the kiosk, again and again while that does not load.
    if (store.getState().punchSetting.lock) {
      handle?.preventDefault();
      return;
    }
    const below = getPreviousRoute(navigation)?.name;
    if (below === 'menuCenter' || below === 'rootTabs') {
      // With a handle the screen is on its way there already.
      if (!handle) navigation.goBack();
      return;
    }
    handle?.preventDefault();
    if (getRouteByName(navigation, 'rootTabs')) navigation.navigate('rootTabs');
    else replaceScreen('rootTabs');
  }

  // The system would close the app from its first screen.
  const takeBackKey = useStableCallback(() => leave());
  useFocusEffect(
    useCallback(
      () =>
        onBackKey(() => {
          const isFirst = getPreviousRoute(navigation) === null;
          if (isFirst) takeBackKey();
          return isFirst;
        }),
      [navigation, takeBackKey],
    ),
  );
  return leave;
}
