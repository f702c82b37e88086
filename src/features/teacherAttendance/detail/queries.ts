import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getTeacherApplyDetail } from '@/core/records/staffApplications';

/** With 0 nothing is asked: a link had no id. */
export const useTeacherApplyDetail = (applyId: number) =>
  useQuery(
    noCacheQueryKeys.teacherAttendance.getTeacherApplyDetail.toKeyWithArgs(applyId),
    () => getTeacherApplyDetail(applyId),
    { enabled: applyId !== 0 },
  );
