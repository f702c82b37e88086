import { useState } from 'react';

/**
 * The tab at which a screen stands. One that new parameters of the route name takes the place of the
 * user's.
 */
export function useTabIndex<Key>(
  params: unknown,
  tabs: readonly { key: Key }[],
  wanted: Key | undefined,
) {
  const index = Math.max(
    0,
    tabs.findIndex(({ key }) => key === wanted),
  );
  const [shown, setShown] = useState({ params, index });
  // Whoever comes back without a word stays where the user was.
  if (wanted !== undefined && params !== shown.params) setShown({ params, index });
  return [shown.index, (chosen: number) => setShown({ params, index: chosen })] as const;
}
