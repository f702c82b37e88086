import {
  type DateLike,
  fillDateRangeByDay,
  getDateEnd,
  getDateStart,
  getFirstAndLastMonthDay,
  getLocalDay,
} from '@/common/dates';
import { type HolidayMap, useHolidayMapQuery } from '@/components/calendar';
import { noCacheQueryKeys, useQuery } from '@/core/query';
import { useContextQuery } from '@/core/teacher';
import { getOneDayTeacherPunch, getTeacherMonthlyPunchList } from './api';
import { procOneDayPunchData } from './dayRecords';
import type { MonthlyPunchRequest, MonthlyPunchRow } from './types';

const { teacherPunch } = noCacheQueryKeys;

/** Waits until it is known whose day it is to be. */
export function useOneDayTeacherPunch(date: DateLike, teacherId: number | undefined) {
  const request = { teacherId: teacherId ?? 0, date: getLocalDay(date) };
  return useQuery(
    teacherPunch.getOneDayTeacherPunch.toKeyWithArgs(request),
    async () => procOneDayPunchData(await getOneDayTeacherPunch(request)),
    { enabled: teacherId !== undefined },
  );
}

/** A row for each day of the month, whether or not it has a record. */
async function getMonth(request: MonthlyPunchRequest, holidays?: HolidayMap) {
  const { punchList } = await getTeacherMonthlyPunchList(request);
  const records = new Map(punchList.map((record) => [getLocalDay(record.date), record]));
  return fillDateRangeByDay(request.startDate, request.endDate).map((date): MonthlyPunchRow => {
    const record = records.get(date);
    return {
      ...(record ? procOneDayPunchData(record) : { date }),
      isHoliday: holidays?.has(date) === true,
    };
  });
}

/** The signed-in teacher's month. */
export function useTeacherMonthlyPunchList(date: Date) {
  const { data: teacherId } = useContextQuery(({ teacher }) => teacher?.id);
  const { data: holidays } = useHolidayMapQuery();
  const { firstDay, lastDay } = getFirstAndLastMonthDay(date);
  const request = { teacherId, startDate: getDateStart(firstDay), endDate: getDateEnd(lastDay) };
  return useQuery(
    teacherPunch.getTeacherMonthlyPunchList.toKeyWithArgs(request),
    () => getMonth(request, holidays),
    { enabled: teacherId !== undefined },
  );
}
