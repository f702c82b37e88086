import { useEffect, useEffectEvent, useState } from 'react';
import { clamp } from '@/common/numbers';

/** How far the spinner has to come down to refresh, and how far it follows the finger at most. */
const THRESHOLD = 56;
const MAX_PULL = 80;

/** Follows a finger that pulls a scrolled area down beyond its start; returns how far. */
export function usePull(area: HTMLElement | null, onPulled: () => void): number {
  const [pull, setPull] = useState(0);
  const finish = useEffectEvent(onPulled);

  useEffect(() => {
    if (!area) return undefined;

    let start: Touch | undefined;
    let distance = 0;
    const follow = (next: number) => {
      distance = next;
      setPull(next);
    };

    const onStart = (event: TouchEvent) => {
      const isAtTop = (area.lastElementChild?.scrollTop ?? 0) <= 0;
      start = isAtTop && event.touches.length === 1 ? event.touches[0] : undefined;
    };
    const onMove = (event: TouchEvent) => {
      const finger = event.touches[0];
      if (!start || !finger) return;
      const down = finger.clientY - start.clientY;
      const aside = Math.abs(finger.clientX - start.clientX);
      if (distance === 0 && (down <= 0 || aside > down)) {
        start = undefined;
        return;
      }
      // Otherwise the browser scrolls, or reloads the page.
      if (event.cancelable) event.preventDefault();
      follow(clamp(down / 2, 0, MAX_PULL));
    };
    const onEnd = () => {
      start = undefined;
      if (distance >= THRESHOLD) finish();
      if (distance > 0) follow(0);
    };

    area.addEventListener('touchstart', onStart, { passive: true });
    area.addEventListener('touchmove', onMove, { passive: false });
    area.addEventListener('touchend', onEnd);
    area.addEventListener('touchcancel', onEnd);
    return () => {
      area.removeEventListener('touchstart', onStart);
      area.removeEventListener('touchmove', onMove);
      area.removeEventListener('touchend', onEnd);
      area.removeEventListener('touchcancel', onEnd);
    };
  }, [area]);

  return pull;
}
