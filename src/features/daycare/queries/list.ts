import { noCacheQueryKeys, PAGE_SIZE, useInfiniteQuery, useQuery } from '@/core/query';
import { getDaycareList, getDaycareSummary } from '../api';
import type { DaycareListCondition, DaycareListItem } from '../types';

const keys = noCacheQueryKeys.daycare;
const noKids: DaycareListItem[] = [];

export function useDaycareList(condition: DaycareListCondition) {
  const pageSize = PAGE_SIZE.daycare;
  const query = useInfiniteQuery(
    keys.list.toKeyWithArgs(condition),
    async (page) => ({ list: await getDaycareList(condition, page, pageSize), pageSize }),
    { enabled: condition.classIds.length > 0, select: ({ list }) => list },
  );
  return {
    query,
    daycareListFetching: query.isFetching,
    daycareList: query.data ?? noKids,
    refetchDaycareList: query.refetch,
  };
}

/** Of all kids of the classes, whichever of them the list shows. */
export function useDaycareSummary(classIds: number[]) {
  const { data, isLoading, refetch } = useQuery(
    keys.summary.toKeyWithArgs(classIds),
    () => getDaycareSummary(classIds),
    { enabled: classIds.length > 0 },
  );
  return { isLoadingSummary: isLoading, summary: data, refetchSummary: refetch };
}
