import { useRef } from 'react';
import { store } from '@/core/store';
import { startTimer } from '@/platform/timers';

/** Runs something again and again, in the background too, as long as a bus is shared. */
export function useRepeatRunner(interval = 5000) {
  const cancel = useRef<(() => void) | undefined>(undefined);

  function stop() {
    cancel.current?.();
    cancel.current = undefined;
  }

  function start(run: () => void) {
    function tick() {
      cancel.current = undefined;
      if (!store.getState().busLocation.bus) return;
      // First, so that the run itself can stop what follows.
      cancel.current = startTimer(tick, interval);
      run();
    }
    cancel.current ??= startTimer(tick, interval);
  }

  return { start, stop };
}
