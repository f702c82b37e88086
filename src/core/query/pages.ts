import { hashKey, type QueryKey } from '@tanstack/react-query';
import { demand } from '@/core/http';
import { queryClient } from './queryClient';
import type { PagedData } from './types';

/** Items per page of the paged lists. */
export const PAGE_SIZE = {
  albums: 36,
  moment: 10,
  daycare: 30,
  commentList: 10,
  noticeList: 10,
  noticeSearchList: 10,
  kidCommunicationCommentList: 10,
  kidCommunicationLeaveList: 10,
  task: 10,
  sm: 10,
  kidList: 10,
};

type FetchPage<Item> = (pageIndex: number) => Promise<PagedData<Item>>;

/** The next page on its way for each list, by the hash of its key. */
const running = new Map<string, symbol>();

const hasMorePages = <Item>(data?: PagedData<Item> | null): boolean =>
  !!data && !data.isComplete && data.list.length > 0 && data.list.length % data.pageSize === 0;

/** Without its list a page would pass for the end of all pages. */
async function fetchList<Item>(fetchPage: FetchPage<Item>, index: number) {
  const page = await fetchPage(index);
  demand(Array.isArray(page.list));
  return page;
}

/** Reloads a list from its first page; until the reply is there, it shows that page only. */
export async function fetchFirstPage<Item>(
  key: QueryKey,
  fetchPage: FetchPage<Item>,
): Promise<PagedData<Item>> {
  running.delete(hashKey(key));
  const state = queryClient.getQueryState<PagedData<Item>>(key);
  if (state?.data) {
    const { list, pageSize } = state.data;
    queryClient.setQueryData<PagedData<Item>>(
      key,
      { list: list.slice(0, pageSize), pageSize, pageIndex: 0 },
      { updatedAt: state.dataUpdatedAt },
    );
  }
  return { ...(await fetchList(fetchPage, 0)), pageIndex: 0 };
}

/**
 * Loads one more page, unless the list is complete or loading already. Gives the longer list, or
 * undefined when the list was loaded anew, or forgotten, while the page was on its way.
 */
export async function fetchFurtherPage<Item>(
  key: QueryKey,
  fetchPage: FetchPage<Item>,
): Promise<PagedData<Item> | undefined> {
  const hash = hashKey(key);
  const own = Symbol(hash);
  const pageIndex = (queryClient.getQueryData<PagedData<Item>>(key)?.pageIndex ?? 0) + 1;
  running.set(hash, own);
  try {
    const page = await fetchList(fetchPage, pageIndex);
    if (running.get(hash) !== own) return undefined;
    return queryClient.setQueryData<PagedData<Item>>(
      key,
      (loaded) =>
        loaded && {
          list: [...loaded.list, ...page.list],
          pageSize: page.pageSize,
          pageIndex,
          isComplete: page.list.length < page.pageSize,
        },
    );
  } catch (error) {
    // Of a list that has been loaded anew meanwhile nothing is missing.
    if (running.get(hash) !== own) return undefined;
    throw error;
  } finally {
    if (running.get(hash) === own) running.delete(hash);
  }
}

export function canFetchFurtherPage(key: QueryKey): boolean {
  const state = queryClient.getQueryState<PagedData<unknown>>(key);
  return (
    !running.has(hashKey(key)) && state?.fetchStatus !== 'fetching' && hasMorePages(state?.data)
  );
}
