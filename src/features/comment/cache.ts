import { noCacheQueryKeys, type PagedData, queryClient } from '@/core/query';
import type { CommentRecord } from '@/core/records/comments';

const { detail, list } = noCacheQueryKeys.comment;

type CommentPages = PagedData<CommentRecord>;

/** The comment as a list has it, and when that list was loaded. */
export function findListedComment(id?: number) {
  const filter = { queryKey: list.toKey() };
  for (const [key, pages] of queryClient.getQueriesData<CommentPages | null>(filter)) {
    const comment = pages?.list.find((it) => it.id === id);
    if (comment) return { comment, loadedAt: queryClient.getQueryState(key)?.dataUpdatedAt };
  }
  return undefined;
}

export const changeDetail = (id: number, change: Partial<CommentRecord>) =>
  queryClient.setQueryData<CommentRecord | null>(
    detail.toKeyWithArgs(id),
    (comment) => comment && { ...comment, ...change },
  );

export const changeLists = (id: number, change: Partial<CommentRecord>) =>
  queryClient.setQueriesData<CommentPages | null>(
    { queryKey: list.toKey() },
    (pages) =>
      pages && {
        ...pages,
        list: pages.list.map((comment) =>
          comment.id === id ? { ...comment, ...change } : comment,
        ),
      },
  );
