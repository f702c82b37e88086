import { useNotificationReceived } from '@/core/push';
import { noCacheQueryKeys, queryClient } from '@/core/query';

const { getTeacherAttendance, getTeacherApplyDetail, getRemainHoliday } =
  noCacheQueryKeys.teacherAttendance;

/** Whatever a change of an application concerns. */
export const staleKeys = [getTeacherAttendance, getTeacherApplyDetail, getRemainHoliday].map(
  (node) => node.toKey(),
);

/** Renews it whenever the service tells of a decision while the screen is open. */
export function useAutoRefreshViaFcm() {
  useNotificationReceived(({ category }) => {
    if (category !== 'teacherApply') return;
    for (const queryKey of staleKeys) void queryClient.invalidateQueries({ queryKey });
  });
}
