/** What a list reads of a query; a paged one also brings `fetchNextPage`. */
export interface ListQuery {
  isLoading: boolean;
  isFetching: boolean;
  isRefetching: boolean;
  isError: boolean;
  error: Error | null;
  refetch: () => unknown;
  fetchNextPage?: () => unknown;
  /** Of a paged one: a further page has failed, not the rows as a whole. */
  isRefetchError?: boolean;
}

/** Whether the rows as a whole are on their way, not only a further page of them. */
export const isFetchingRows = (query: ListQuery) => query.isLoading || query.isRefetching;

/** What stands below the rows: a page on its way, or the way to load again what has failed. */
export function getListEnd(query: ListQuery): 'loading' | (() => unknown) | undefined {
  const { fetchNextPage, refetch, isRefetchError = true } = query;
  if (isFetchingRows(query)) return undefined;
  if (fetchNextPage && query.isFetching) return 'loading';
  if (!query.isError) return undefined;
  return fetchNextPage && isRefetchError ? fetchNextPage : refetch;
}
