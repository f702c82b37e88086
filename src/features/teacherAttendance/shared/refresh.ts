import { useNotificationReceived } from '@/core/push';
import { noCacheQueryKeys, queryClient } from '@/core/query';

const { getTeacherAttendance, getTeacherApplyDetail, getRemainHoliday } =
  noCacheQueryKeys.teacherAttendance;

/** In the next turn: whoever asks for it may still be storing what the new data belong to. */
function renew() {
  setTimeout(() => {
    for (const key of [getTeacherAttendance, getTeacherApplyDetail, getRemainHoliday]) {
      void queryClient.invalidateQueries({ queryKey: key.toKey() });
    }
  }, 0);
}

/** Renews whatever a change of an application concerns. */
export const useInvalidQueries = () => renew;

/** Renews it whenever the service tells of a decision while the screen is open. */
export function useAutoRefreshViaFcm() {
  useNotificationReceived(({ category }) => {
    if (category === 'teacherApply') renew();
  });
}
