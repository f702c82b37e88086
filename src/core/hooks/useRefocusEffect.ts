import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStableCallback } from './useStableCallback';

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
