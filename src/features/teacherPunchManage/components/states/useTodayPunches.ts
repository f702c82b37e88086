import { useEffect } from 'react';
import { useToday } from '@/core/hooks';
import { useTeacherDailyPunchList } from '../../queries';

const RENEWAL = 10 * 60_000;

/** Today's list, which is loaded again ten minutes after each answer. */
export function useTodayPunches() {
  const { data, dataUpdatedAt, refetch } = useTeacherDailyPunchList(useToday());
  useEffect(() => {
    if (!dataUpdatedAt) return undefined;
    const timer = setTimeout(refetch, dataUpdatedAt + RENEWAL - Date.now());
    return () => clearTimeout(timer);
  }, [dataUpdatedAt, refetch]);
  return { rows: data, refetch };
}
