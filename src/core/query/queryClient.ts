import { notifyManager, type Query, QueryCache, QueryClient } from '@tanstack/react-query';

/** The handlers of one screen's use of a query. As methods they take handlers of narrower data. */
interface Handlers {
  onSuccess?(data: unknown): void;
  onError?(error: Error): void;
  onSettled?(data: unknown, error: Error | null): void;
}

type QueryMeta = { handlers?: Handlers };

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: QueryMeta;
  }
}

/**
 * Tells every screen that uses the query, each with the data as it selects them. For one that cannot
 * read an answer the request has failed, though others go on with it.
 */
function tellUsers(query: Query<unknown, unknown, unknown>, failure?: Error) {
  for (const observer of query.observers) {
    const handlers: Handlers = observer.options.meta?.handlers ?? {};
    const result = observer.getCurrentResult();
    const error = failure ?? result.error;
    if (error instanceof Error) handlers.onError?.(error);
    else handlers.onSuccess?.(result.data);
    handlers.onSettled?.(result.data, error instanceof Error ? error : null);
  }
}

const queryCache = new QueryCache({
  onSuccess: (_, query) => tellUsers(query),
  onError: (error, query) => tellUsers(query, error),
});

// Screens hear of a request within the same step: a press or a key right after it must find them changed.
notifyManager.setScheduler(queueMicrotask);

/** The one cache of server data, also for code outside the screens. */
export const queryClient = new QueryClient({
  queryCache,
  defaultOptions: {
    queries: {
      // Offline a fetch fails like any other instead of waiting without a word.
      networkMode: 'always',
      retry: false,
      staleTime: 0,
      gcTime: 5 * 60_000,
      refetchOnMount: true,
      refetchOnWindowFocus: false,
      // What has failed for want of a signal comes by itself.
      refetchOnReconnect: ({ state }) => state.status === 'error' && 'always',
    },
    mutations: { networkMode: 'always', retry: false },
  },
});
