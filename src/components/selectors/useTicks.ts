import { useState } from 'react';

/** Ticks that wait for OK. They start from what is confirmed, at each opening and when that changes. */
export function useTicks<Item>(confirmed: readonly Item[], isOpen: boolean) {
  const [ticks, setTicks] = useState(confirmed);
  const [start, setStart] = useState({ confirmed, isOpen });
  if (start.confirmed !== confirmed || start.isOpen !== isOpen) {
    setStart({ confirmed, isOpen });
    if (isOpen) setTicks(confirmed);
  }
  return [ticks, setTicks] as const;
}
