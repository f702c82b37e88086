import { type Query, QueryCache, QueryClient } from '@tanstack/react-query';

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

/** Tells every screen that uses the query, each with the data as it selects them. */
function tellUsers(
  query: Query<unknown, unknown, unknown>,
  tell: (handlers: Handlers, data: unknown) => void,
) {
  for (const observer of query.observers) {
    const handlers: Handlers | undefined = observer.options.meta?.handlers;
    if (handlers) tell(handlers, observer.getCurrentResult().data);
  }
}

const queryCache = new QueryCache({
  onSuccess(_, query) {
    tellUsers(query, (handlers, data) => {
      handlers.onSuccess?.(data);
      handlers.onSettled?.(data, null);
    });
  },
  onError(error, query) {
    tellUsers(query, (handlers, data) => {
      handlers.onError?.(error);
      handlers.onSettled?.(data, error);
    });
  },
});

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
      refetchOnReconnect: false,
    },
    mutations: { networkMode: 'always', retry: false },
  },
});
