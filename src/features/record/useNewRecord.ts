import { getDateStr } from '@/common/dates';
import type { KidAttendance } from '@/core/records/classRecords';
import { useContextQuery } from '@/core/teacher';
import { buildClassRecord } from './buildClassRecord';
import { type RecordSetting, useClassLeaveAttend, useRecordBasicInfo } from './queries';

const noKids: KidAttendance[] = [];

/** The record of a class and day before anything is written; nothing until all is known that it starts from. */
export function useNewRecord(classId: number, day: Date, setting: RecordSetting) {
  const recordDate = getDateStr(day);
  const context = useContextQuery();
  const info = useRecordBasicInfo(classId);
  const attendance = useClassLeaveAttend(classId, recordDate);
  const { classRecordSetting } = setting;
  const teacher = context.data?.teacher;
  const record =
    context.data && teacher && info.data && classRecordSetting
      ? buildClassRecord({
          institutionId: context.data.institution.id,
          recordDate,
          basicInfo: info.data,
          leaveAttend: attendance.data ?? noKids,
          classRecordSetting,
          teacher,
          now: new Date(info.dataUpdatedAt),
        })
      : undefined;

  const sources = [setting, info, attendance];
  return {
    newRecord: record,
    isLoading: context.isFetching || sources.some(({ isFetching }) => isFetching),
    sources,
  };
}
