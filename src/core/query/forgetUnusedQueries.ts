import type { QueryClient } from '@tanstack/react-query';

/** Forgets what no screen uses, but not what a screen holds and has disabled. */
export const forgetUnusedQueries = (client: QueryClient) =>
  client.removeQueries({ predicate: (query) => query.getObserversCount() === 0 });
