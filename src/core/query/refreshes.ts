import type { QueryKey } from '@tanstack/react-query';
import { queryClient } from './queryClient';
import type { PagedData } from './types';

let running = 0;

/** Reads again what a write has made stale that was carried out. */
export async function reloadSaved(keys: readonly QueryKey[]) {
  running += 1;
  await Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
  running -= 1;
}

/** A reading that fails now must not pass for the failure of what the user has just saved. */
export const isReloadingSaved = () => running > 0;

const getRows = <Row>(data?: Row[] | PagedData<Row> | null) =>
  (Array.isArray(data) ? data : data?.list) ?? [];

/**
 * For the page of a record that has just been read: a colleague may have deleted or sent it meanwhile. Lists that
 * still show it otherwise are read again, so that it does not stand there once more after the way back.
 */
export function refreshOutdated<Row>(
  lists: readonly QueryKey[],
  isOutdated: (row: Row) => boolean,
  /** What is read again then, if counts follow from the same records. */
  stale = lists,
) {
  const shown = lists.flatMap((queryKey) =>
    queryClient.getQueriesData<Row[] | PagedData<Row> | null>({ queryKey }),
  );
  if (!shown.some(([, data]) => getRows(data).some(isOutdated))) return;
  for (const queryKey of stale) void queryClient.invalidateQueries({ queryKey });
}
