/** What a list reads of a query; a paged one also brings `fetchNextPage`. */
export interface ListQuery {
  isLoading: boolean;
  isFetching: boolean;
  isRefetching: boolean;
  isError: boolean;
  error: Error | null;
  refetch: () => unknown;
  fetchNextPage?: () => unknown;
}

/** Whether the rows as a whole are on their way, not only a further page of them. */
export const isFetchingRows = (query: ListQuery) => query.isLoading || query.isRefetching;

export type NextPage = 'loading' | 'failed' | undefined;

export function getNextPage(query: ListQuery): NextPage {
  if (!query.fetchNextPage || isFetchingRows(query)) return undefined;
  if (query.isFetching) return 'loading';
  return query.isError ? 'failed' : undefined;
}
