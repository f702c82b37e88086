import { useEffect } from 'react';
import { useStay } from '@/components/goBack';
import { useUnAuthNavigation } from '@/core/navigation';
import { onBackKey } from '@/platform/backKey';

/** Keeps the screen open against every way back, also where the back key would close the app. */
export function useBlockedGoBack(isBlocked = true) {
  const navigation = useUnAuthNavigation();
  useStay(isBlocked);
  useEffect(
    () => (isBlocked ? onBackKey(() => navigation.isFocused()) : undefined),
    [isBlocked, navigation],
  );
}
