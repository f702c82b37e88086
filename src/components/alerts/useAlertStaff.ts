import { useEffect, useEffectEvent, useRef } from 'react';
import { getLockedStation, type RootState, store, useSelector } from '@/core/store';
import { type AlertOptions, useAlert } from './useAlert';

/** Whoever signs in is of the staff, also where the device is locked to a station. */
const isAtStation = (state: RootState) =>
  state.auth.institution !== null && getLockedStation(state) !== undefined;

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
    if (isAtStation(store.getState())) waiting.current.set(`${title} ${message}`, options);
    else alert(options);
  };
}
