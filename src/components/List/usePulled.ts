import { useState } from 'react';

/** Tells a refresh that the user has started by pulling from one that started otherwise. */
export function usePulled(refreshing: boolean) {
  const [isPulled, setIsPulled] = useState(false);
  const [wasRefreshing, setWasRefreshing] = useState(refreshing);
  if (wasRefreshing !== refreshing) {
    setWasRefreshing(refreshing);
    if (!refreshing) setIsPulled(false);
  }
  return [isPulled, setIsPulled] as const;
}
