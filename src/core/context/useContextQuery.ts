import { useLayoutEffect } from 'react';
import { queryClient, queryKeys, useQueryWithCache } from '@/core/query';
import { logout } from '@/core/session';
import { getContext } from './api';
import type { TeacherContext } from './types';

/** Without a teacher nothing can be shown: the teacher goes back to the choice of the institution. */
async function fetchContext(): Promise<TeacherContext | null> {
  const context = await getContext();
  if (!context?.teacher) logout(true);
  return context;
}

/** The teacher context, or the part of it that a reader selects; absent until it has loaded. */
export function useContextQuery(): ReturnType<typeof useSelected<TeacherContext>>;
export function useContextQuery<T>(
  select: (context: TeacherContext) => T,
): ReturnType<typeof useSelected<T>>;
export function useContextQuery<T>(select?: (context: TeacherContext) => T) {
  return useSelected<T | TeacherContext>(select ?? ((context) => context));
}

function useSelected<T>(select: (context: TeacherContext) => T) {
  return useQueryWithCache(queryKeys.context.toKey(), fetchContext, {
    select: (context: TeacherContext | null) => (context ? select(context) : undefined),
  });
}

/** Asks for the context before the first screen is drawn; the screens then join the request. */
export function usePrefetchContext(): void {
  useLayoutEffect(() => {
    void queryClient.prefetchQuery({ queryKey: queryKeys.context.toKey(), queryFn: getContext });
  }, []);
}

export function useTeacherQuery() {
  return useContextQuery((context) => context.teacher ?? undefined);
}
