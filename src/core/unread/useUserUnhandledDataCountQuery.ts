import { useEffect } from 'react';
import { TeacherType } from '@/common/constant/institution';
import { queryKeys, useQueryWithCache } from '@/core/query';
import { badgeSlice, store } from '@/core/store';
import { useInstitutionBaseInfo } from '@/core/teacher';
import { type MessageTarget, getMessageSMCount } from './api';
import { refetchOnReturn } from './refreshCounts';

/** As whom the service's operator writes to a teacher. */
export const getMessageTarget = (teacherType?: number): MessageTarget =>
  teacherType === TeacherType.Administrator ? 'admin' : 'teacher';

/** The number of unread messages of the service's operator; keeps the "me" tab's badge at it. */
export function useUserUnhandledDataCountQuery() {
  const institution = useInstitutionBaseInfo();
  const { id = 0, teacherId = 0, teacherType } = institution ?? {};
  const target = getMessageTarget(teacherType);
  const query = useQueryWithCache(
    queryKeys.unhandleDataCount.user.toKeyWithArgs(target, teacherId, id),
    () => getMessageSMCount(target, teacherId, id),
    { ...refetchOnReturn, enabled: institution !== null },
  );

  const { data: count, dataUpdatedAt } = query;
  useEffect(() => {
    if (count !== undefined) store.dispatch(badgeSlice.actions.setUser(count));
    // After each answer, and when a change of the institution's record has emptied the badges.
  }, [count, dataUpdatedAt, institution]);

  return query;
}
