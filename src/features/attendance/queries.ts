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
  type KidStates,
  withStates,
} from '@/core/records/classRecords';
import { getWorkYearMaxDate, getWorkYearMinDate } from '@/core/teacher';
import { getAttendList } from './api';
import type { AttendListCondition, ClassAttendance } from './types';

const useClassRecordStaticOptionQuery = <Selected = ClassRecordStaticOption>(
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

const { list } = noCacheQueryKeys.attendance;

/** Changes the classes in all lists of a day: the overview stands below the day of one class. */
function changeShown(date: string, change: (shown: ClassAttendance) => ClassAttendance) {
  queryClient.setQueriesData<ClassAttendance[] | null>(
    { queryKey: list.toKeyWithArgs({ date }) },
    (classes) => classes?.map(change),
  );
}

/** Shows what has been recorded of kids before the lists have been loaded again. */
export const showStates = (date: string, states: KidStates) =>
  changeShown(date, (shown) => ({ ...shown, kids: withStates(shown.kids, states) }));

function showReceived(date: string, classes: ClassAttendance[] = []) {
  const received = new Map(classes.map((it) => [it.classId, it]));
  changeShown(date, (shown) => received.get(shown.classId) ?? shown);
}

/** The classes as another list of the day has shown them, so that a card opens at once. */
function findShown({ classIds, ...wanted }: AttendListCondition) {
  const queryKey = list.toKeyWithArgs(wanted);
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
  const classes = useQuery(list.toKeyWithArgs(condition), () => getAttendList(condition), {
    // Not as soon as it arrives: a later request may have taken its place.
    onSuccess: (received) => showReceived(date, received),
    enabled: isAsked && options.data !== undefined,
    placeholderData: () => findShown(condition),
  });
  // Until the options are there, the list is as far as they are.
  const current = isAsked && !options.data ? options : classes;
  return {
    ...current,
    data: classes.data,
    optionData: options.data,
    condition,
    refetch: () => (isAsked ? current.refetch() : undefined),
  };
}
