import { useRefreshOnPush } from '@/core/push';
import { noCacheQueryKeys } from '@/core/query';

const { getTeacherAttendance, getTeacherApplyDetail, getRemainHoliday } =
  noCacheQueryKeys.teacherAttendance;

/** Whatever a change of an application concerns. */
export const staleKeys = [getTeacherAttendance, getTeacherApplyDetail, getRemainHoliday].map(
  (node) => node.toKey(),
);

/** Renews it whenever the service tells of a decision while the screen is open. */
export const useAutoRefreshViaFcm = () => useRefreshOnPush('teacherApply', staleKeys);
