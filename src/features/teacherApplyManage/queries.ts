import { useNotificationReceived } from '@/core/push';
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

function refreshBadge() {
  const queryKey = queryKeys.unhandleDataCount.teacherWorks.toKey();
  void queryClient.invalidateQueries({ queryKey });
}

/** Renews whatever a decision concerns. */
function renew(isBadgeCurrent = false) {
  void queryClient.invalidateQueries({ queryKey: keys.toKey() });
  if (!isBadgeCurrent) refreshBadge();
}

/** Counts anew for Home what waits for the approver. */
export const useRefreshBadge = () => refreshBadge;

export const useInvalidQueries = () => renew;

/** Renews it whenever the service tells of an application; the push itself has raised the badge. */
export function useAutoRefreshViaFcm() {
  useNotificationReceived(({ category }) => {
    if (category === 'teacherAdmit') renew(true);
  });
}
