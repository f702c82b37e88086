import { useEffect, useEffectEvent } from 'react';
import { onBackKey } from '@/platform/backKey';

/** Takes every press of the back key as long as the screen is open, also below other screens. */
export function useHardwareGoBack(callback: () => void) {
  const press = useEffectEvent(callback);
  useEffect(
    () =>
      onBackKey(() => {
        press();
        return true;
      }),
    [],
  );
}
