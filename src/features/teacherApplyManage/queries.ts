import { useRefreshOnPush } from '@/core/push';
import { noCacheQueryKeys, queryClient, queryKeys, useQuery } from '@/core/query';
import { getAdmitHistory, getTeacherApplyItem, getTeacherApplyList } from './api';
import { groupAndSort } from './groupAndSort';
import type { TeacherAdmitListQuery } from './types';

const keys = noCacheQueryKeys.teacherApplyManage;

export const useTeacherApplyList = (enabled: boolean, query: TeacherAdmitListQuery) =>
  useQuery(keys.getTeacherApplyList.toKeyWithArgs(query), () => getTeacherApplyList(query), {
    enabled,
    select: groupAndSort,
  });

export const useTeacherAdmitApplyItem = (admitId: number) =>
  useQuery(keys.getTeacherApplyItem.toKeyWithArgs(admitId), () => getTeacherApplyItem(admitId));

export const useTeacherAdmitHistory = (admitId: number) =>
  useQuery(keys.getAdmitHistory.toKeyWithArgs(admitId), () => getAdmitHistory(admitId));

const badgeKey = queryKeys.unhandleDataCount.teacherWorks.toKey();

/** Whatever a decision concerns, and what Home counts of it. */
export const staleKeys = [keys.toKey(), badgeKey];

const refresh = (queryKey: readonly unknown[]) => void queryClient.invalidateQueries({ queryKey });

/** Counts anew for Home what waits for the approver. */
const refreshBadge = () => refresh(badgeKey);
export const useRefreshBadge = () => refreshBadge;

const renew = () => staleKeys.forEach(refresh);
export const useInvalidQueries = () => renew;

/** Renews it whenever the service tells of an application; the push itself has raised the badge. */
export const useAutoRefreshViaFcm = () => useRefreshOnPush('teacherAdmit', [keys.toKey()]);
