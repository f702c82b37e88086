import { useEffect, useEffectEvent, useRef } from 'react';

type Data<Row> = ArrayLike<Row> | null | undefined;

interface Rows<Row> {
  data: Data<Row>;
  keyExtractor: ((row: Row, index: number) => string) | undefined;
  refreshing: boolean;
  /** Their last reload has failed. */
  isOutdated: boolean;
}

/**
 * Calls back once for each end of the rows. The list itself reports the same one with every drawing,
 * and would ask without end for a page that is empty or fails.
 */
export function useEndReached<Row>(
  { data, keyExtractor, refreshing, isOutdated }: Rows<Row>,
  onEndReached?: () => unknown,
) {
  const reached = useRef<Data<Row>>(undefined);
  const asked = useRef<string>(undefined);

  function reachEnd() {
    reached.current = data;
    // No page can follow rows that are on their way.
    if (refreshing) return;
    const last = (data?.length ?? 0) - 1;
    const row = data?.[last];
    const end = `${last} ${row === undefined ? '' : (keyExtractor?.(row, last) ?? '')}`;
    if (asked.current === end) return;
    asked.current = end;
    void onEndReached?.();
  }
  const goOn = useEffectEvent(() => {
    // The list does not report the end of the very same rows again.
    if (data && data === reached.current && !isOutdated) reachEnd();
  });
  useEffect(() => {
    // A reload can bring more behind the same end.
    if (refreshing) asked.current = undefined;
    else goOn();
  }, [refreshing]);

  return onEndReached && reachEnd;
}
