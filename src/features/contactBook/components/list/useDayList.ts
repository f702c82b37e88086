import type { ContactBookItemTarget } from '@/common/constant/contactBook';
import { getFirstAndLastMonthDay } from '@/common/dates';
import type { ListQuery } from '@/components/List';
import { useRefocusEffect } from '@/core/hooks';
import { useGradesAndCourseTypeQuery } from '@/core/records/classes';
import { useSelector } from '@/core/store';
import {
  useContactBookDisplaySetting,
  useContactBookGradeSettingQuery,
  useContactBookSetting,
} from '../../queries';
import { buildRecordList, kidInSchoolDateRange } from '../../rules/dayList';
import { getBuiltinImageItem, getBuiltinSummaryItem } from '../../rules/items';
import type { ContactBookKidRow, ContactBookRecord, ContactBookStatus } from '../../types';

export const useSelectedDate = () => useSelector((state) => state.contactBook.selectedDate);

export function useClassSelectorResult() {
  const selectedClassIds = useSelector((state) => state.contactBook.selectedClassIds);
  const classSelectorLoading = useSelector((state) => state.contactBook.classSelectorLoading);
  return { selectedClassIds, classSelectorLoading };
}

interface DayListSettings<Status extends ContactBookStatus> {
  side: typeof ContactBookItemTarget.Parent | typeof ContactBookItemTarget.Teacher;
  records: ListQuery & { data?: ContactBookKidRow[] };
  getStatus: (record: ContactBookRecord | null | undefined) => Status;
}

/** The rows of a tab, and how far what they are made of has come. */
export function useDayList<Status extends ContactBookStatus>({
  side,
  records,
  getStatus,
}: DayListSettings<Status>) {
  const selectedDate = useSelectedDate();
  const { classSelectorLoading } = useClassSelectorResult();
  const grades = useContactBookGradeSettingQuery();
  const classes = useGradesAndCourseTypeQuery({ includeClassType0: true });
  const { items, ...setting } = useContactBookSetting(side);
  const { data: display } = useContactBookDisplaySetting();

  // While a page was open, colleagues have written others.
  useRefocusEffect(() => void records.refetch());

  const { firstDay: start, lastDay: end } = getFirstAndLastMonthDay(selectedDate);
  const rows = buildRecordList({
    data: display?.onlyShowInSchoolThisMonthKid
      ? records.data?.filter(({ kid }) => kidInSchoolDateRange(kid, { start, end }))
      : records.data,
    summaryItem: getBuiltinSummaryItem(items),
    imageItem: getBuiltinImageItem(items),
    selectedDate,
    getStatus,
  });

  // Without these there is no class to choose, and none will ever be.
  const missing = [grades, classes].filter(({ data }) => !data);
  const error = [...missing, setting, records].find((it) => it.error)?.error ?? null;
  const isWaiting =
    (classSelectorLoading && !error) || setting.isLoading || missing.some((it) => it.isLoading);
  const query: ListQuery = {
    isLoading: isWaiting || records.isLoading,
    isFetching: isWaiting || records.isFetching,
    isRefetching: records.isRefetching,
    isError: error !== null,
    error,
    refetch() {
      // Whatever is missing, so that one press is enough after a lost connection.
      if (setting.error) setting.refetch();
      if (missing.length === 0) return records.refetch();
      return Promise.all(missing.map((it) => it.refetch()));
    },
  };
  return { rows, query };
}
