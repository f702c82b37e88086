import { useEffect } from 'react';
import { useToday } from '@/core/hooks';
import { useTeacherDailyPunchList } from '../../queries';

const RENEWAL = 10 * 60_000;

/** Today's list, which is loaded again ten minutes after each answer or failure. */
export function useTodayPunches() {
  const list = useTeacherDailyPunchList(useToday());
  const { data, dataUpdatedAt, errorUpdatedAt, isFetching, refetch } = list;
  const answeredAt = Math.max(dataUpdatedAt, errorUpdatedAt);
  useEffect(() => {
    if (!answeredAt) return undefined;
    const timer = setTimeout(refetch, answeredAt + RENEWAL - Date.now());
    return () => clearTimeout(timer);
  }, [answeredAt, refetch]);
  return { rows: data, isFetching, refetch };
}
