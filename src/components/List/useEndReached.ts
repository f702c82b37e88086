import { useEffect, useRef } from 'react';

interface Rows<Row> {
  data: ArrayLike<Row> | null | undefined;
  keyExtractor: ((row: Row, index: number) => string) | undefined;
  refreshing: boolean;
}

/**
 * Calls back once for each end of the rows. The list itself reports the same one with every drawing,
 * and would ask without end for a page that is empty or fails.
 */
export function useEndReached<Row>(
  { data, keyExtractor, refreshing }: Rows<Row>,
  onEndReached?: () => unknown,
) {
  const reached = useRef<string>(undefined);
  // A reload can bring more behind the same end.
  useEffect(() => {
    reached.current = undefined;
  }, [refreshing]);

  if (!onEndReached) return undefined;
  return () => {
    const last = (data?.length ?? 0) - 1;
    const row = data?.[last];
    const end = `${last} ${row === undefined ? '' : (keyExtractor?.(row, last) ?? '')}`;
    if (reached.current === end) return;
    reached.current = end;
    void onEndReached();
  };
}
