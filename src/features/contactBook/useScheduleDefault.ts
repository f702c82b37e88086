import { type DateLike, mergeDateAndTime, timeToDate, toLocal } from '@/common/dates';
import { useContactBookGradeSettingQuery } from './queries';

/** Whether new records of a grade publish themselves, and when on the day. */
export function useScheduleDefault(gradeId: number, day: DateLike) {
  const { data: setting } = useContactBookGradeSettingQuery((settings) =>
    settings.find((it) => it.gradeId === gradeId),
  );
  return {
    isSchedulePublic: setting?.allowSchedulePublic ?? false,
    schedulePublicTime: mergeDateAndTime(
      toLocal(day),
      timeToDate(setting?.schedulePublicTime ?? '00:00'),
      'm',
    ),
  };
}
