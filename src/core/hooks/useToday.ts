import { useMemo } from 'react';

const readStartOfDay = () => new Date().setHours(0, 0, 0, 0);

/** The start of the current day: the same object until the screen is drawn on another day. */
export function useToday(): Date {
  // The compiler would keep the first reading of the clock for ever.
  'use no memo';
  const startOfDay = readStartOfDay();
  return useMemo(() => new Date(startOfDay), [startOfDay]);
}
