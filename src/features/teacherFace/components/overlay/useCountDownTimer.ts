import { useEffect, useRef, useState } from 'react';
import { useStableCallback } from '@/core/hooks';

/** Shows each second, also the last one as 0, and calls back at the end of that. */
export function useCountDownTimer(onEnd: () => void) {
  const [seconds, setSeconds] = useState(0);
  const interval = useRef<ReturnType<typeof setInterval>>(undefined);
  const end = useStableCallback(onEnd);

  useEffect(() => () => clearInterval(interval.current), []);

  const startTimer = useStableCallback((from: number) => {
    clearInterval(interval.current);
    let left = Math.max(from, 0);
    setSeconds(left);
    if (left === 0) return;
    interval.current = setInterval(() => {
      if (left > 0) {
        left -= 1;
        setSeconds(left);
      } else {
        clearInterval(interval.current);
        end();
      }
    }, 1000);
  });

  return { seconds, startTimer };
}
