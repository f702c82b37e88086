import { getDateStr } from '@/common/dates';
import {
  noCacheQueryKeys,
  queryClient,
  queryKeys,
  useQuery,
  useQueryWithCache,
} from '@/core/query';
import {
  type ClassRecordStaticOption,
  getClassRecordStaticOption,
} from '@/core/records/classRecords';
import { getWorkYearMaxDate, getWorkYearMinDate } from '@/core/teacher';
import { getAttendList } from './api';
import type { AttendListCondition, ClassAttendance } from './types';

export const useClassRecordStaticOptionQuery = <Selected = ClassRecordStaticOption>(
  select?: (option: ClassRecordStaticOption) => Selected,
) =>
  useQueryWithCache(queryKeys.classRecordStaticOption.toKey(), getClassRecordStaticOption, {
    select,
  });

const isInWorkYear = (day: string) =>
  day >= getDateStr(getWorkYearMinDate()) && day <= getDateStr(getWorkYearMaxDate());

interface DayQuery {
  /** "yyyy-MM-dd" */
  date: string;
  classIds: number[];
}

/** The classes as another list of the day has shown them, so that a card opens at once. */
function findShown({ classIds, ...wanted }: AttendListCondition) {
  const queryKey = noCacheQueryKeys.attendance.list.toKeyWithArgs(wanted);
  return queryClient
    .getQueriesData<ClassAttendance[]>({ queryKey })
    .map(([, shown]) => shown?.filter(({ classId }) => classIds.includes(classId)))
    .find((shown) => shown?.length === classIds.length);
}

/** The attendance of some classes on a day, as soon as it is known how the institution shows its kids. */
export function useAttendList({ date, classIds }: DayQuery) {
  const options = useClassRecordStaticOptionQuery();
  const condition: AttendListCondition = {
    date,
    classIds,
    orderFields: options.data?.sort === 1 ? 'gender,code,furiGana' : 'code,furiGana',
    orderDirect: 'asc',
    onlyKidsInTheMonth: !options.data?.showAll,
  };
  const isAsked = classIds.length > 0 && isInWorkYear(date);
  const list = useQuery(
    noCacheQueryKeys.attendance.list.toKeyWithArgs(condition),
    () => getAttendList(condition),
    {
      enabled: isAsked && options.data !== undefined,
      placeholderData: () => findShown(condition),
    },
  );
  // Until the options are there, the list is as far as they are.
  const current = isAsked && !options.data ? options : list;
  return {
    ...current,
    data: list.data,
    optionData: options.data,
    condition,
    refetch: () => (isAsked ? current.refetch() : undefined),
  };
}
