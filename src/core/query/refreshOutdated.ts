import type { QueryKey } from '@tanstack/react-query';
import { queryClient } from './queryClient';
import type { PagedData } from './types';

const getRows = <Row>(data?: Row[] | PagedData<Row> | null) =>
  (Array.isArray(data) ? data : data?.list) ?? [];

/**
 * For the page of a record that has just been read: a colleague may have deleted or sent it meanwhile. Lists that
 * still show it otherwise are read again, so that it does not stand there once more after the way back.
 */
export function refreshOutdated<Row>(
  lists: readonly QueryKey[],
  isOutdated: (row: Row) => boolean,
) {
  const shown = lists.flatMap((queryKey) =>
    queryClient.getQueriesData<Row[] | PagedData<Row> | null>({ queryKey }),
  );
  if (!shown.some(([, data]) => getRows(data).some(isOutdated))) return;
  for (const queryKey of lists) void queryClient.invalidateQueries({ queryKey });
}
