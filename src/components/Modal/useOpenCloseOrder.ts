import { useEffect, useLayoutEffect, useState } from 'react';
import { leavingWindows } from './windows';

/**
 * iOS loses a window that is closed before it has come up, or opened before the last one has gone,
 * be it another. So each wish waits for the report of the one before.
 */
export function useOpenCloseOrder(isWanted: boolean) {
  const [hasShown, setHasShown] = useState(false);
  const [isShown, setIsShown] = useState(false);
  if (hasShown && isShown && !isWanted) setIsShown(false);

  // In time for the effect below, also that of a window which opens as this one closes.
  const isLeaving = (isShown || hasShown) && !(isShown && isWanted);
  useLayoutEffect(() => (isLeaving ? leavingWindows.add() : undefined), [isLeaving]);

  const mayOpen = isWanted && !hasShown;
  useEffect(
    () => (mayOpen ? leavingWindows.whenNone(() => setIsShown(true)) : undefined),
    [mayOpen],
  );
  return { isShown, setHasShown };
}
