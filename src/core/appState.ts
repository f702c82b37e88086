import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';

/** Tells the current state when the screen opens and every change from then on. */
export function useOnAppStateChange(callback: (state: AppStateName) => void) {
  const tell = useEffectEvent(callback);
  useEffect(() => {
    tell(appState.current());
    return appState.subscribe((state) => tell(state));
  }, []);
}

export function useOnAppActive(callback: () => void) {
  useOnAppStateChange((state) => {
    if (state === 'active') callback();
  });
}
