import { useSyncExternalStore } from 'react';
import { appState } from '@/platform/appState';

/** A device that has slept takes up a long wait where it was: short ones are never late for long. */
const LONGEST_WAIT = 60_000;

let today = new Date(0);

function getToday(): Date {
  const startOfDay = new Date().setHours(0, 0, 0, 0);
  if (startOfDay !== today.getTime()) today = new Date(startOfDay);
  return today;
}

function watch(onChange: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const waitForMidnight = () => {
    const rest = new Date().setHours(24, 0, 0, 0) - Date.now();
    timer = setTimeout(look, Math.min(rest, LONGEST_WAIT));
  };
  const look = () => {
    onChange();
    waitForMidnight();
  };
  waitForMidnight();
  const stop = appState.subscribe(onChange);
  return () => {
    clearTimeout(timer);
    stop();
  };
}

/** The start of the current day: the same object until midnight, when the screen is drawn anew. */
export const useToday = (): Date => useSyncExternalStore(watch, getToday);
