import { useEffect } from 'react';
import { queryKeys, useQueryWithCache } from '@/core/query';
import { getTeacherWorksBadgeCount } from '@/core/records/staff';
import { badgeSlice, store, useSelector } from '@/core/store';
import {
  getEnabledMenus,
  useContextQuery,
  useHasAllKidDataPermissionQuery,
  useInstitutionBaseInfo,
  useIsContextCurrent,
} from '@/core/teacher';
import { i18nKeys } from '@/i18n/i18nKeys';
import { translate } from '@/i18n/translate';
import { getHomeUnhandledDataCount } from './api';
import { buildCocCount, buildCocInitCount } from './cocCount';
import { refetchOnReturn, refreshHomeCounts } from './refreshCounts';
import { useTeachersKids } from './useTeachersKids';

const refetch = () => refreshHomeCounts();

/**
 * What waits for a teacher by class and club, and on Home's badge the sums together with the
 * approvals that wait for this teacher.
 */
export function useHomeUnhandledDataCountQuery() {
  const institution = useInstitutionBaseInfo();
  const isContextCurrent = useIsContextCurrent();
  const menus = useContextQuery(getEnabledMenus);
  const canSee = (menu: 'leave' | 'comment' | 'teacherApplyManage') =>
    menus.data?.includes(menu) ?? false;
  const hasLeave = canSee('leave');
  const hasComment = canSee('comment');
  const hasApprovals = canSee('teacherApplyManage');

  const { hasAllKidDataPermission } = useHasAllKidDataPermissionQuery();
  const isLoadAllComment = hasComment && hasAllKidDataPermission;
  const { classes, clubs, kidMap, kidIds, hasNoKids, ...kids } = useTeachersKids();

  const lang = useSelector((state) => state.lang);
  const initCount = buildCocInitCount(
    classes,
    clubs,
    translate(lang, i18nKeys.QK_ALL),
    translate(lang, i18nKeys.HOME_UNPROC_NO_CLASS_AND_CLUB_GRUOP),
  );
  const counts = useQueryWithCache(
    queryKeys.unhandleDataCount.home.toKeyWithArgs(kidIds, isLoadAllComment),
    async () => (await getHomeUnhandledDataCount(kidIds, isLoadAllComment)) ?? {},
    {
      ...refetchOnReturn,
      enabled: menus.data !== undefined && kidIds.length > 0,
      select: (data) => buildCocCount(data, kidMap, initCount, kidIds),
    },
  );
  const cocCount = counts.data;
  const approvals = useQueryWithCache(
    queryKeys.unhandleDataCount.teacherWorks.toKey(),
    getTeacherWorksBadgeCount,
    { ...refetchOnReturn, enabled: hasApprovals },
  );

  // Each badge is written after every answer, also after one that repeats the last: a push message may
  // have raised the badge in between. A change of the institution's record has emptied the badges.
  const leave = hasLeave && !hasNoKids ? cocCount?.all.leaveCount : 0;
  const comment = hasComment && !hasNoKids ? cocCount?.all.commentCount : 0;
  const countedAt = counts.dataUpdatedAt;
  // Without kids no count ever comes that would take a push message's increment back.
  const stray = useSelector(({ badge: { home } }) => (hasNoKids ? home.leave + home.comment : 0));
  useEffect(() => {
    if (!isContextCurrent || leave === undefined || comment === undefined) return;
    store.dispatch(badgeSlice.actions.setHome({ leave, comment }));
  }, [isContextCurrent, leave, comment, countedAt, stray, institution]);

  // Apart from the others, which are counted by another service.
  const approvalCount = approvals.data && (approvals.data.admitBadgeCount ?? 0);
  const teacherApplyManage = hasApprovals ? approvalCount : 0;
  const approvalsCountedAt = approvals.dataUpdatedAt;
  const strayApprovals = useSelector((state) =>
    hasApprovals ? 0 : state.badge.home.teacherApplyManage,
  );
  useEffect(() => {
    if (!isContextCurrent || teacherApplyManage === undefined) return;
    store.dispatch(badgeSlice.actions.setTeacherApplyManage(teacherApplyManage));
  }, [isContextCurrent, teacherApplyManage, approvalsCountedAt, strayApprovals, institution]);

  return {
    cocCount,
    isLoading: menus.isLoading || kids.isLoading || counts.isLoading || approvals.isLoading,
    /** Why nothing could be counted, or not anew. */
    error: menus.error ?? kids.error ?? counts.error,
    refetch,
  };
}
