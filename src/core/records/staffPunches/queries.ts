import { type DateLike, getLocalDay } from '@/common/dates';
import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getOneDayTeacherPunch } from './api';
import { procOneDayPunchData } from './dayRecords';

/** Waits until it is known whose day it is to be. */
export function useOneDayTeacherPunch(date: DateLike, teacherId: number | undefined) {
  const request = { teacherId: teacherId ?? 0, date: getLocalDay(date) };
  return useQuery(
    noCacheQueryKeys.teacherPunch.getOneDayTeacherPunch.toKeyWithArgs(request),
    async () => procOneDayPunchData(await getOneDayTeacherPunch(request)),
    { enabled: teacherId !== undefined },
  );
}
