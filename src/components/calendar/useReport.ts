import { useEffect, useRef, useState } from 'react';
import { useStableCallback } from '@/core/hooks';

/**
 * Calls the function some time after the last of several calls, with the arguments of that one. With a
 * longest wait, steady calls do not hold it back for ever.
 */
export function throttle<Values extends unknown[]>(
  call: (...values: Values) => void,
  wait = 500,
  longestWait = Infinity,
) {
  let start: number | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  return (...values: Values) => {
    const now = Date.now();
    start ??= now;
    clearTimeout(timer);
    if (now - start > longestWait) {
      start = now;
      call(...values);
    } else {
      timer = setTimeout(() => call(...values), wait);
    }
  };
}

/** Tells the caller of the last of several quick changes, or of each at once. */
export function useReport(onChange: (date: Date) => void, isThrottled: boolean, wait: number) {
  const report = useStableCallback(onChange);
  const [reportLater] = useState(() => throttle(report, wait));
  return isThrottled ? reportLater : report;
}

/** Runs the function after each drawing that has changed the list, but for the first drawing. */
export function useUpdate(update: () => void, dependencies: readonly unknown[]) {
  const drawn = useRef<readonly unknown[]>(undefined);
  useEffect(() => {
    const former = drawn.current;
    drawn.current = dependencies;
    if (former && dependencies.some((value, index) => !Object.is(value, former[index]))) update();
  });
}
