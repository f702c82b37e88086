import { getClassIds, getClubIds, type SelectedCoc } from '@/components/selectors/ClassSelector';
import { noCacheQueryKeys, PAGE_SIZE, useInfiniteQuery, useQuery } from '@/core/query';
import { getList, getUnProcessCommentCount } from '@/core/records/comments';
import {
  getKidAmount,
  getKidById,
  getKidCustomize,
  getKidFirstParent,
  getKidList,
} from '@/core/records/kids';
import { getLeaveList, getUnProcessLeaveCount } from '@/core/records/leave';
import { useContextQuery } from '@/core/teacher';
import { groupLeavesByDay } from './groupLeavesByDay';
import { calcKidStatus } from './kidTexts';
import { KidDetailType, type KidDetailRecord } from './types';

const keys = noCacheQueryKeys.kids;

/** Whether the institution keeps the kids' personal details from the app. */
export const useHideInfZt = () =>
  useContextQuery(({ institution }) => Boolean(institution.hideInfZt)).data ?? false;

/** The kids of a class or club whose names match. */
export function useKidList(coc: SelectedCoc | undefined, keyword: string) {
  const [classIds, clubIds] = [getClassIds(coc), getClubIds(coc)];
  const pageSize = PAGE_SIZE.kidList;
  return useInfiniteQuery(
    keys.getKidList.toKeyWithArgs(classIds, clubIds, keyword, true),
    async (page) => {
      const paging = { num: page + 1, limit: pageSize };
      return { list: await getKidList(classIds, clubIds, paging, keyword, true), pageSize };
    },
    { enabled: classIds.length + clubIds.length > 0, select: ({ list }) => list },
  );
}

/** How many kids a class or club has, whatever is searched for. */
export function useKidAmount(coc?: SelectedCoc) {
  const [classIds, clubIds] = [getClassIds(coc), getClubIds(coc)];
  return useQuery(
    keys.getKidAmount.toKeyWithArgs(classIds, clubIds, true),
    () => getKidAmount(classIds, clubIds, true),
    { enabled: classIds.length + clubIds.length > 0 },
  );
}

/** Only about a kid that exists more is asked. */
async function readKid(kidId: number, year: number): Promise<KidDetailRecord | null> {
  const basic = await getKidById(kidId, KidDetailType.基本情报, year);
  if (!basic?.data) return null;
  const enrollment = await getKidById(kidId, KidDetailType.在籍情报, year);
  return {
    ...basic.data,
    kidStatus: enrollment ? calcKidStatus(year, enrollment.data?.kidEnrollment) : undefined,
    kidContact: await getKidFirstParent(kidId),
  };
}

/** Nothing for a kid that does not exist. */
export const useKid = (kidId: number, year: number) =>
  useQuery(keys.getKidById.toKeyWithArgs(kidId, year), () => readKid(kidId, year), {
    enabled: kidId > 0,
  });

export const useUnProcessLeaveCount = (enabled: boolean, kidId: number) =>
  useQuery(keys.getUnProcessLeaveCount.toKeyWithArgs(kidId), () => getUnProcessLeaveCount(kidId), {
    enabled: enabled && kidId > 0,
  });

export const useUnProcessCommentCount = (enabled: boolean, kidId: number) =>
  useQuery(
    keys.getUnProcessCommentCount.toKeyWithArgs(kidId),
    () => getUnProcessCommentCount(kidId),
    { enabled: enabled && kidId > 0 },
  );

/** The captions of the institution's own fields. */
export function useGetCustomize() {
  const { data: institutionId = 0 } = useContextQuery(({ institution }) => institution.id);
  return useQuery(
    keys.getCustomize.toKeyWithArgs(institutionId),
    () => getKidCustomize(institutionId),
    { enabled: institutionId > 0 },
  );
}

export const useKidContacts = (kidId: number, year: number) =>
  useQuery(
    keys.getKidContactsByKidId.toKeyWithArgs(kidId, year),
    async () => (await getKidById(kidId, KidDetailType.联系人情报, year))?.data?.contacts,
    { enabled: kidId > 0 },
  );

/** A kid's leave contacts under the days that they cover. */
export function useLeaveRelationList(kidId: number) {
  const pageSize = PAGE_SIZE.kidCommunicationLeaveList;
  return useInfiniteQuery(
    keys.getLeaveContactList.toKeyWithArgs(kidId),
    async (pageIndex) => {
      const sort = { property: 'leaveStartDate', value: 'desc' } as const;
      const { rows } = await getLeaveList({ kidIds: [kidId], sort, pageIndex, pageSize });
      return { list: rows, pageSize };
    },
    { enabled: kidId > 0, select: ({ list }) => groupLeavesByDay(list) },
  );
}

export function useCommentRelationList(kidId: number) {
  const pageSize = PAGE_SIZE.kidCommunicationCommentList;
  return useInfiniteQuery(
    keys.getCommentContactList.toKeyWithArgs(kidId),
    async (page) => ({ list: await getList({ kidIds: [kidId], page, pageSize }), pageSize }),
    { enabled: kidId > 0, select: ({ list }) => list },
  );
}
