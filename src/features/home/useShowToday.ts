import { getDateStr } from '@/common/dates';
import { useToday } from '@/core/hooks';
import { tsAnnouncementSlice, useDispatch, useSelector } from '@/core/store';

/** Whether the announcement may show today, and the way to be rid of it until tomorrow. */
export function useShowToday() {
  const dispatch = useDispatch();
  const today = getDateStr(useToday());
  const hiddenDay = useSelector((state) => state.tsAnnouncement.noMoreShowOfDay);
  return {
    showToday: hiddenDay !== today,
    noMoreShowToday: () => void dispatch(tsAnnouncementSlice.actions.set(today)),
  };
}
