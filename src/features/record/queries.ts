import { getDateStr, getFirstAndLastCalendarDay } from '@/common/dates';
import { unlessGone } from '@/core/http';
import { noCacheQueryKeys, refreshOutdated, useQuery } from '@/core/query';
import {
  type ClassRecord,
  getBasicInfoRecord,
  getLeave2Attendance,
  getRecord,
  getRecordList,
  getRecordSetting,
  type KidAttendance,
} from '@/core/records/classRecords';
import { type ClassAttendance, getAttendList } from '@/features/attendance';
import { getShownItems } from './recordItems';

/** Which parts the records of the institution have; none while that is not known. */
export function useClassRecordSetting() {
  const { data: classRecordSetting, ...query } = useQuery(
    noCacheQueryKeys.record.classRecordSetting.toKey(),
    getRecordSetting,
  );
  return {
    ...query,
    classRecordSetting,
    // The service sends numbers or truth values.
    isShowWeather: Boolean(classRecordSetting?.isShowWeather),
    isShowSpecialRecord: Boolean(classRecordSetting?.isShowSpecialRecord),
    isShowConfirmRecord: Boolean(classRecordSetting?.isShowConfirmRecord),
    shownItems: getShownItems(classRecordSetting),
  };
}

export type RecordSetting = ReturnType<typeof useClassRecordSetting>;

export const useRecordBasicInfo = (classId: number) =>
  useQuery(
    noCacheQueryKeys.record.basicInfoRecord.toKeyWithArgs(classId),
    () => getBasicInfoRecord(classId),
    { enabled: classId > 0 },
  );

/**
 * The kids of a class as their parents have announced them for a day ("yyyy-MM-dd"), and as they are: recorded,
 * or as announced where nothing is recorded yet.
 */
export async function getDayAttendance(classId: number, day: string) {
  const [announced, [recorded]] = await Promise.all([
    getLeave2Attendance(classId, day),
    getAttendList({
      date: day,
      classIds: [classId],
      orderFields: 'code,furiGana',
      orderDirect: 'asc',
      onlyKidsInTheMonth: true,
    }),
  ]);
  const states = new Map(recorded?.kids.map(({ id, attendState }) => [id, attendState]));
  const kids = announced.map((kid): KidAttendance => {
    return { ...kid, attendState: states.get(kid.id) || kid.attendState };
  });
  return { announced, kids };
}

export const useDayAttendance = (classId: number, day: string) =>
  useQuery(
    noCacheQueryKeys.record.leave2Attendance.toKeyWithArgs(classId, day),
    () => getDayAttendance(classId, day),
    { enabled: classId > 0, select: ({ kids }) => kids },
  );

/** Nothing when the record does not exist, and while the id is 0. */
export const useRecord = (recordId: number) =>
  useQuery(
    noCacheQueryKeys.record.detail.toKeyWithArgs(recordId),
    () => unlessGone(getRecord(recordId)),
    {
      enabled: recordId > 0,
      onSuccess: (record) =>
        refreshOutdated<ClassRecord>(
          [noCacheQueryKeys.record.list.toKey()],
          ({ id, isConfirmed }) =>
            id === recordId && (!record || !isConfirmed !== !record.isConfirmed),
        ),
    },
  );

/** A record as a card of the list. */
interface RecordCard extends ClassAttendance {
  recordId: number;
  isConfirmed?: boolean;
}

const buildClassAttend = (record: ClassRecord): RecordCard => ({
  recordId: record.id ?? 0,
  isConfirmed: record.isConfirmed,
  classId: record.classId,
  // The card names who has written the record, whoever has changed it since.
  lastUpdate: {
    time: record.createdDate ?? '',
    updateTeacherId: record.creator,
    updateTeacherName: record.creatorName,
    updateFromFunc: 'classrecord',
  },
  kids: record.kidAttendDetails ?? [],
});

interface RecordListOptions {
  classIds: number[];
  selectedDate: Date;
  /** Any day of the month on show. */
  curMonthDate: Date;
}

const noRecords: ClassRecord[] = [];
const dotColor = '#FBC02D';

/** The records of a month by their days, and the cards of one day. */
export function useRecordList({ classIds, selectedDate, curMonthDate }: RecordListOptions) {
  const { firstDay, lastDay } = getFirstAndLastCalendarDay(curMonthDate, true);
  const request = { classIds, startDate: getDateStr(firstDay), endDate: getDateStr(lastDay) };
  const { data: records = noRecords, ...query } = useQuery(
    noCacheQueryKeys.record.list.toKeyWithArgs(request),
    () => getRecordList(request),
    { enabled: classIds.length > 0 },
  );
  return {
    ...query,
    kidsAttendList: records
      .filter(({ recordDate }) => getDateStr(recordDate) === getDateStr(selectedDate))
      .sort((a, b) => (b.createdDate ?? '').localeCompare(a.createdDate ?? ''))
      .map(buildClassAttend),
    calendarData: new Map(
      records.map(({ recordDate }) => {
        const date = getDateStr(recordDate);
        return [date, { date, dotColor }];
      }),
    ),
  };
}
