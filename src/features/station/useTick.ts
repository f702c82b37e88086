import { useEffect, useState } from 'react';

const SECOND = 1000;

/** The current time, anew each second. Another function starts the second again. */
export function useTick(onTick?: () => void): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => {
      setNow(Date.now());
      onTick?.();
    }, SECOND);
    return () => clearInterval(timer);
  }, [onTick]);
  return now;
}
