import { useEffect, useRef } from 'react';

/** True from when the screen opens until it closes. */
export function useIsMountedRef() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
