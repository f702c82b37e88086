import { useState } from 'react';
import { useStableCallback } from '@/core/hooks';
import { throttle } from './throttle';

/** Tells the caller of the last of several quick changes, or of each at once. */
export function useReport(onChange: (date: Date) => void, isThrottled: boolean, wait: number) {
  const report = useStableCallback(onChange);
  const [reportLater] = useState(() => throttle(report, wait));
  return isThrottled ? reportLater : report;
}
