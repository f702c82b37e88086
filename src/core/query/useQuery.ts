import { hashKey, type QueryKey, useQuery as useClientQuery } from '@tanstack/react-query';
import { queryClient } from './queryClient';
import type { Fetch, QueryOptions } from './types';
import { useWrappedOptions } from './useWrappedOptions';

/** For data that change rarely: fresh for five minutes, kept for a day. */
export const withCacheConfig = { staleTime: 5 * 60_000, gcTime: 24 * 60 * 60_000 };

/** Without a selection, Selected is the data's own type. */
export function selectData<Data, Selected>(
  data: Data | null | undefined,
  select?: (data: Data) => Selected,
): Selected | undefined {
  if (data === null || data === undefined) return undefined;
  return select ? select(data) : (data as Selected & typeof data);
}

/**
 * Fetches for the cache. An answer that none of the screens can read counts as none, so that they keep
 * what they show, and ask again like after any failure.
 */
export async function fetchReadable<Data>(key: QueryKey, fetch: Fetch<Data>): Promise<Data | null> {
  // The cache takes undefined for a failure, but "no such record" is an answer too.
  const data = (await fetch()) ?? null;
  const query = queryClient.getQueryCache().get<Data | null>(hashKey(key));
  const readers = query?.observers ?? [];
  const failures = readers.flatMap(({ options }) => {
    try {
      options.select?.(data);
      return [];
    } catch (error) {
      return [error];
    }
  });
  if (failures.length > 0 && failures.length === readers.length) throw failures[0];
  return data;
}

export function useQuery<Data, Selected = Data>(
  key: QueryKey,
  fetch: Fetch<Data>,
  options: QueryOptions<Data, Selected> = {},
  showError = true,
) {
  const { onSuccess, onError, onSettled, select, ...rest } = useWrappedOptions({
    options,
    showError,
    queryKey: key,
  });
  return useClientQuery<Data | null, Error, Selected | undefined>({
    ...rest,
    queryKey: key,
    queryFn: () => fetchReadable(key, fetch),
    select: (data) => selectData(data, select),
    meta: { handlers: { onSuccess, onError, onSettled } },
  });
}

export function useQueryWithCache<Data, Selected = Data>(
  key: QueryKey,
  fetch: Fetch<Data>,
  options?: QueryOptions<Data, Selected>,
  showError?: boolean,
) {
  return useQuery(key, fetch, { ...withCacheConfig, ...options }, showError);
}
