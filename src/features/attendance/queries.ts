import { getDateStr } from '@/common/dates';
import { noCacheQueryKeys, queryKeys, useQuery, useQueryWithCache } from '@/core/query';
import {
  type ClassRecordStaticOption,
  getClassRecordStaticOption,
} from '@/core/records/classRecords';
import { getWorkYearMaxDate, getWorkYearMinDate } from '@/core/teacher';
import { getAttendList } from './api';
import type { AttendListCondition } from './types';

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
    { enabled: isAsked && options.data !== undefined },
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
