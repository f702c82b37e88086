export {
  keepPreviousData,
  useIsFetching,
  useMutationState,
  useQueryClient,
  type QueryClient,
  type QueryKey,
} from '@tanstack/react-query';
export { asyncThrottle } from './asyncThrottle';
export { forgetUnusedQueries } from './forgetUnusedQueries';
export { buildModuleCacheKey, type QueryKeyNode } from './keys/buildModuleCacheKey';
export { needHomeInvalidateKeys } from './keys/needHomeInvalidateKeys';
export { noCacheQueryKeys } from './keys/noCacheQueryKeys';
export { PAGE_SIZE } from './keys/pageSize';
export { queryKeys } from './keys/queryKeys';
export { QUERY_PERSIST_CACHE_KEY, removeStoredQueries } from './persistence';
export { queryClient } from './queryClient';
export { QueryClientProvider } from './QueryClientProvider';
export { refreshOutdated } from './refreshOutdated';
export { restartQueries } from './restartQueries';
export { endsAsBegun, type LogEntry, outcomeUnder } from './logEntry';
export type { PagedData, QueryOptions } from './types';
export { useInfiniteQuery } from './useInfiniteQuery';
export { type MutationOptions, useMutation } from './useMutation';
export { useOnNetStateChange } from './useOnNetStateChange';
export { useSendOnce } from './useSendOnce';
export { fetchReadable, useQuery, useQueryWithCache, withCacheConfig } from './useQuery';
export { useQueryFocusAndOnlineCheckInit } from './useQueryFocusAndOnlineCheckInit';
export { useWrappedOptions } from './useWrappedOptions';
