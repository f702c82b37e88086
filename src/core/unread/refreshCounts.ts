import { queryClient, queryKeys, withCacheConfig } from '@/core/query';

/** For the queries of all counts: after a loss of signal nobody knows which push messages are missing. */
export const refetchOnReturn = {
  refetchOnReconnect: 'always',
  refetchOnWindowFocus: true,
} as const;

/**
 * Asks for the data under a key again. What was asked for after `since` is new enough and serves as
 * it is; without it also a request on its way is sent anew, for it may have missed the latest news.
 */
function reload(queryKey: readonly unknown[], since?: number): Promise<void> {
  return queryClient.invalidateQueries(
    {
      queryKey,
      predicate: ({ state }) => since === undefined || state.dataUpdatedAt < since,
    },
    { cancelRefetch: since === undefined },
  );
}

/** The classes first, then their kids, then the counts that are asked for by kid. */
export async function refreshHomeCounts(since?: number): Promise<void> {
  await reload(queryKeys.gradesAndCourseTypes.toKey(), since);
  await reload(queryKeys.allKids.toKey(), since);
  await reload(queryKeys.unhandleDataCount.home.toKey(), since);
  await reload(queryKeys.unhandleDataCount.teacherWorks.toKey(), since);
}

/** For whoever comes back to Home: what was counted just now serves as it is. */
export const refreshOldHomeCounts = () => refreshHomeCounts(Date.now() - withCacheConfig.staleTime);

export function refreshTaskCount(since?: number): Promise<void> {
  return reload(queryKeys.unhandleDataCount.task.toKey(), since);
}

export function refreshUserCount(since?: number): Promise<void> {
  return reload(queryKeys.unhandleDataCount.user.toKey(), since);
}
