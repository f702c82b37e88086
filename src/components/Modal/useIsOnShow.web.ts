import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/**
 * Whether the screen that a window belongs to is the one on show. A pressed notification may have covered
 * it: its windows wait until the user comes back, with all that was typed.
 */
export function useIsOnShow() {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (report: () => void) => {
      const stops = (['focus', 'blur'] as const).map((type) =>
        navigation?.addListener(type, report),
      );
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
