import { partialMatchKey, type QueryKey } from '@tanstack/react-query';
import { queryClient } from './queryClient';
import type { PagedData } from './types';

/** What is read again after a write that was carried out. */
const reloading = new Set<readonly QueryKey[]>();

/** Reads again what a write has made stale that was carried out. */
export async function reloadSaved(keys: readonly QueryKey[]) {
  reloading.add(keys);
  await Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
  reloading.delete(keys);
}

/** A reading that fails now must not pass for the failure of what the user has just saved. */
export const isReloadingSaved = (key: QueryKey) =>
  [...reloading].some((keys) => keys.some((saved) => partialMatchKey(key, saved)));

const getRows = <Row>(data?: Row[] | PagedData<Row> | null) =>
  (Array.isArray(data) ? data : data?.list) ?? [];

/** The rows that lists have shown last, also those that are covered. */
export const getShownRows = <Row>(lists: readonly QueryKey[]): Row[] =>
  lists
    .flatMap((queryKey) => queryClient.getQueriesData<Row[] | PagedData<Row> | null>({ queryKey }))
    .flatMap(([, data]) => getRows(data));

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
  if (!getShownRows<Row>(lists).some(isOutdated)) return;
  for (const queryKey of stale) void queryClient.invalidateQueries({ queryKey });
}
