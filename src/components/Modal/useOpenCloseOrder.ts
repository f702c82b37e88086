import { useState } from 'react';

/**
 * iOS loses a window that is closed before it has come up, or opened before the last one has gone.
 * So each wish waits for the report of the one before.
 */
export function useOpenCloseOrder(isWanted: boolean) {
  const [hasShown, setHasShown] = useState(false);
  const [isShown, setIsShown] = useState(isWanted);
  if (hasShown !== isWanted && isShown !== isWanted) setIsShown(isWanted);
  return { isShown, setHasShown };
}
