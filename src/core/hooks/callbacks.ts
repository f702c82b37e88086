import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useInsertionEffect, useRef } from 'react';

/** One function for the whole life of a component, for many memoised children; it does what the latest does. */
export function useStableCallback<Values extends unknown[]>(callback: (...values: Values) => void) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...values: Values) => latest.current(...values), []);
}

/** Runs each time the screen gets the focus back, not when it opens. */
export function useRefocusEffect(callback: () => void) {
  const isOpened = useRef(false);
  const run = useStableCallback(callback);
  useFocusEffect(
    useCallback(() => {
      if (isOpened.current) run();
      isOpened.current = true;
    }, [run]),
  );
}
