import { useEffect } from 'react';
import { Functionality } from '@/common/constant/functionality';
import { queryKeys, useQueryWithCache } from '@/core/query';
import { badgeSlice, store, useSelector } from '@/core/store';
import {
  useFunctionalitiesQuery,
  useInstitutionBaseInfo,
  useIsContextCurrent,
} from '@/core/teacher';
import { getUnreadCount } from './api';
import { refetchOnReturn } from './refreshCounts';

/** The number of unread tasks; keeps the badge of the task board at it. */
export function useTaskUnreadCountQuery() {
  const institution = useInstitutionBaseInfo();
  const isContextCurrent = useIsContextCurrent();
  const { data: hasTaskBoard = false } = useFunctionalitiesQuery((ids) =>
    ids.includes(Functionality['業務ボード']),
  );
  const query = useQueryWithCache(queryKeys.unhandleDataCount.task.toKey(), getUnreadCount, {
    ...refetchOnReturn,
    enabled: hasTaskBoard,
  });

  const { data: count, dataUpdatedAt, isFetching } = query;
  const badge = hasTaskBoard ? count : 0;
  // Without the task board no count ever comes that would take a push message's increment back.
  const strayBadge = useSelector((state) => (hasTaskBoard ? 0 : state.badge.task));
  useEffect(() => {
    // While a count is on its way, the increment of the push message that asked for it stays.
    if (!isContextCurrent || isFetching || badge === undefined) return;
    store.dispatch(badgeSlice.actions.setTask(badge));
    // Also after an answer that repeats the last, and when a change of the institution's record has
    // emptied the badges.
  }, [isContextCurrent, isFetching, badge, strayBadge, dataUpdatedAt, institution]);

  return query;
}
