import { queryClient, queryKeys } from '@/core/query';
import { useCocListQuery, type CocItem } from '@/core/records/classes';

export interface ClassListSettings {
  /** Asks for all of the institution, not only for what the teacher may see. */
  ignoreTeacherPermission?: boolean;
  includeClassType0?: boolean;
  /** Stands in place of the classes and clubs of the institution. */
  dataList?: readonly CocItem[];
  filterDataList?: (list: readonly CocItem[]) => readonly CocItem[];
  /** Reloads `dataList`. */
  onRefresh?: () => unknown;
}

const none: readonly CocItem[] = [];

/** The classes and clubs that a selector offers. */
export function useClassList({
  ignoreTeacherPermission,
  includeClassType0,
  dataList,
  filterDataList,
  onRefresh,
}: ClassListSettings) {
  const { data, error, isLoading, isLoadingError, isFetching } = useCocListQuery(
    ignoreTeacherPermission,
    includeClassType0,
  );
  const all = dataList ?? data ?? none;
  return {
    list: filterDataList ? filterDataList(all) : all,
    /** Nothing can be said of all classes before they have loaded. */
    isKnown: (dataList ?? data) !== undefined,
    isLoading,
    isFetching,
    error: isLoadingError && !dataList ? error : undefined,
    refresh: dataList
      ? onRefresh
      : () => queryClient.invalidateQueries({ queryKey: queryKeys.gradesAndCourseTypes.toKey() }),
  };
}
