import type { QueryKey } from '@tanstack/react-query';
import { fullVersion } from '@/core/appInfo';
import { onSessionReplaced, restoreBesideStore, store } from '@/core/store';
import { untilIdle } from '@/core/untilIdle';
import { crashReports } from '@/platform/crashReports';
import { storage } from '@/platform/storage';
import { asyncThrottle } from './asyncThrottle';
import { queryClient } from './queryClient';
import { restartQueries } from './restartQueries';

export const QUERY_PERSIST_CACHE_KEY = 'quendolark_teacher_react_query_cache';
const MAX_AGE = 24 * 60 * 60_000;

interface Snapshot {
  version: string;
  time: number;
  /** Whose data these are: another account or institution must not find them. */
  owner: string;
  queries: { key: QueryKey; data: unknown; updatedAt: number; gcTime: number }[];
}

const queryCache = queryClient.getQueryCache();

/** Empty while the session is not complete. */
function getOwner(): string {
  const { token, user, institution } = store.getState().auth;
  return token && user && institution ? `${user.id}/${institution.id}` : '';
}

function takeSnapshot(): Snapshot {
  const queries = queryCache
    .getAll()
    .filter(({ state }) => state.data !== undefined)
    .map(({ queryKey, state, gcTime }) => ({
      key: queryKey,
      data: state.data,
      updatedAt: state.isInvalidated ? 0 : state.dataUpdatedAt,
      gcTime,
    }));
  return { version: fullVersion, time: Date.now(), owner: getOwner(), queries };
}

function restoreSnapshot({ version, time, owner, queries }: Snapshot): boolean {
  const now = Date.now();
  const isRecent = Math.abs(now - time) <= MAX_AGE;
  const isUsable = version === fullVersion && isRecent && owner === getOwner();
  if (!isUsable) return false;
  for (const { key, data, updatedAt, gcTime } of queries) {
    const query = queryCache.build(queryClient, { queryKey: key, gcTime });
    // What a screen has fetched meanwhile is newer.
    if (query.state.data !== undefined) continue;
    // Fetched while the clock was ahead: it would pass for fresh until then.
    const isFromFuture = updatedAt > now;
    query.setData(data, { updatedAt: isFromFuture ? 0 : updatedAt, manual: true });
  }
  return true;
}

const report = (error: unknown) => crashReports.log(`query cache: ${String(error)}`);

/** Forgets what is stored; nothing waits for it. */
export const removeStoredQueries = () => {
  storage.remove(QUERY_PERSIST_CACHE_KEY).catch(report);
};

const writeSnapshot = asyncThrottle(
  async () => {
    // Writing the whole cache as text takes a moment in which the screen would not answer.
    await untilIdle(1000);
    if (getOwner()) await storage.set(QUERY_PERSIST_CACHE_KEY, JSON.stringify(takeSnapshot()));
  },
  { onError: report },
);

const changes = new Set(['success', 'invalidate']);

restoreBesideStore(async (storeRestored) => {
  try {
    const [text] = await Promise.all([storage.get(QUERY_PERSIST_CACHE_KEY), storeRestored]);
    if (text !== null && !(getOwner() && restoreSnapshot(JSON.parse(text)))) removeStoredQueries();
  } catch (error) {
    // A cache that cannot be read counts as absent.
    report(error);
    removeStoredQueries();
  }
  queryCache.subscribe((event) => {
    if (event.type === 'updated' && changes.has(event.action.type)) writeSnapshot();
  });
});

onSessionReplaced(() => {
  if (getOwner()) void restartQueries(queryClient);
  else queryClient.clear();
});
