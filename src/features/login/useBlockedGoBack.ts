import { useEffect } from 'react';
import { useOnGoBack, type GoBackHandle } from '@/components/goBack';
import { useUnAuthNavigation } from '@/core/navigation';
import { onBackKey } from '@/platform/backKey';

const stay = ({ preventDefault }: GoBackHandle) => preventDefault();

/** Keeps the screen open against every way back, also where the back key would close the app. */
export function useBlockedGoBack(isBlocked = true) {
  const navigation = useUnAuthNavigation();
  useOnGoBack(isBlocked ? stay : undefined);
  useEffect(
    () => (isBlocked ? onBackKey(() => navigation.isFocused()) : undefined),
    [isBlocked, navigation],
  );
}
