import { useEffect, useEffectEvent } from 'react';
import { untilIdle } from '@/core/untilIdle';
import type { LazyScreen } from './lazyScreen';

/** Fetches the code of the screens that nearly everybody opens next, one after the other. */
export function usePreload(...screens: Pick<LazyScreen<never>, 'preload'>[]) {
  const fetchAll = useEffectEvent(async () => {
    await untilIdle(2000);
    for (const { preload } of screens) await preload();
  });
  useEffect(() => void fetchAll(), []);
}
