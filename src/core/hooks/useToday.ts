import { useSyncExternalStore } from 'react';
import { appState } from '@/platform/appState';
import { createListeners } from '@/platform/listeners';

/** A device that has slept takes up a long wait where it was: short ones are never late for long. */
const LONGEST_WAIT = 60_000;

let today = new Date(0);

function getToday(): Date {
  const startOfDay = new Date().setHours(0, 0, 0, 0);
  if (startOfDay !== today.getTime()) today = new Date(startOfDay);
  return today;
}

const readers = createListeners();

function startClock() {
  let timer: ReturnType<typeof setTimeout>;
  const waitForMidnight = () => {
    const rest = new Date().setHours(24, 0, 0, 0) - Date.now();
    timer = setTimeout(look, Math.min(rest, LONGEST_WAIT));
  };
  const look = () => {
    readers.tell();
    waitForMidnight();
  };
  waitForMidnight();
  const stop = appState.subscribe(() => readers.tell());
  return () => {
    clearTimeout(timer);
    stop();
  };
}

let stopClock = () => {};

/** One clock serves all: the rows of a list read the day too. */
function watch(onChange: () => void) {
  if (readers.isEmpty()) stopClock = startClock();
  const leave = readers.add(onChange);
  return () => {
    leave();
    if (readers.isEmpty()) stopClock();
  };
}

/** The start of the current day: the same object until midnight, when the screen is drawn anew. */
export const useToday = (): Date => useSyncExternalStore(watch, getToday);
