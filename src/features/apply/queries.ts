import { ApplyRecordSnapStatus, Functionality } from '@/common/constant';
import { useTellMissing } from '@/components/alerts';
import { unlessGone } from '@/core/http';
import {
  noCacheQueryKeys,
  queryKeys,
  useIsFetching,
  useQuery,
  useQueryWithCache,
} from '@/core/query';
import { useFuncPermission } from '@/core/teacher';
import {
  getApplyCategoryList,
  getApplyGroupById,
  getApplyMonthlySnapById,
  getApplyRecordList,
  getApplySnapById,
  getApplySnapList,
} from './api';
import type {
  ApplyCategory,
  ApplyDayRecord,
  ApplyMonthlySnapDetail,
  ApplyRecordListQuery,
  ApplySnapDetail,
  ApplySnapListQuery,
  ApplySnapListResult,
} from './types';

const keys = noCacheQueryKeys.apply;

/** Whether the teacher may decide, enter and change applications. */
export function useApplyPermission() {
  const [canApply = false] = useFuncPermission([Functionality['申込管理_編集']]);
  return { canApply };
}

export const useApplyCategoryQuery = <Selected = ApplyCategory[]>(
  select?: (categories: ApplyCategory[]) => Selected,
) => useQueryWithCache(queryKeys.applyCategory.toKey(), getApplyCategoryList, { select });

const noRecords: ApplyDayRecord[] = [];

/** The items of some days; asks for nothing before it is known which. */
export function useApplyRecords(wanted?: ApplyRecordListQuery) {
  const { data = noRecords, ...query } = useQuery(
    keys.recordList.toKeyWithArgs(wanted),
    // A pulled list reloads a query that is not enabled, too.
    async () => wanted && getApplyRecordList(wanted),
    { enabled: wanted !== undefined },
  );
  return { data, ...query };
}

/** An item on one day; it comes with the list of those who wait. */
export function useApplyRecord(recordId: number) {
  const query = { recordId, classIds: [], clubIds: [], status: ApplyRecordSnapStatus.Applying };
  return useQuery<ApplySnapListResult>(
    keys.recordDetail.toKeyWithArgs(query),
    () => unlessGone(getApplySnapList(query)),
    { onSuccess: useTellMissing() },
  );
}

export const useApplySnaps = (query: ApplySnapListQuery, enabled: boolean) =>
  useQuery<ApplySnapListResult>(
    keys.snapList.toKeyWithArgs(query),
    () => unlessGone(getApplySnapList(query)),
    {
      enabled,
      onSuccess: useTellMissing(),
    },
  );

/** Whether the applicants are being read, or read anew. */
export const useIsListLoading = () => useIsFetching({ queryKey: keys.snapList.toKey() }) > 0;

/** The application of a kid for a day. */
export const useApplySnapById = (id: number) =>
  useQuery<ApplySnapDetail>(keys.snap.toKeyWithArgs(id), () => unlessGone(getApplySnapById(id)));

/** The application of a kid for every day of a period. */
export const useApplyMonthlySnapById = (id: number) =>
  useQuery<ApplyMonthlySnapDetail>(keys.monthlySnap.toKeyWithArgs(id), () =>
    unlessGone(getApplyMonthlySnapById(id)),
  );

/** What an item offers on a day. */
export const useApplyRecordById = (groupId: number, recordId: number) =>
  useQuery(keys.record.toKeyWithArgs(groupId, recordId), () =>
    getApplyGroupById(groupId, recordId),
  );
