import { useEffect, useEffectEvent, useRef } from 'react';
import { isAtStation, useSelector } from '@/core/store';
import { type AlertOptions, useAlert } from './useAlert';

/**
 * For what comes by itself: its buttons would lead the parents at a locked station away from it. There it waits until
 * the station is unlocked, and the same message only once.
 */
export function useAlertStaff() {
  const alert = useAlert();
  const isLocked = useSelector(isAtStation);
  const waiting = useRef(new Map<string, AlertOptions>());
  const tell = useEffectEvent(() => {
    waiting.current.forEach((options) => alert(options));
    waiting.current.clear();
  });
  useEffect(() => {
    if (!isLocked) tell();
  }, [isLocked]);

  return (options: AlertOptions) => {
    const { title, message } = options;
    if (isAtStation()) waiting.current.set(`${title} ${message}`, options);
    else alert(options);
  };
}
