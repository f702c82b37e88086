import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/** Runs each time the screen gets the focus back, not when it opens. */
export function useRefocusEffect(callback: () => void) {
  const isOpened = useRef(false);
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useFocusEffect(
    useCallback(() => {
      if (isOpened.current) latest.current();
      isOpened.current = true;
    }, []),
  );
}
