import { getDateStr } from '@/common/dates';
import type {
  ClassRecord,
  ClassRecordBasicInfo,
  ClassRecordSetting,
  KidAttendance,
} from '@/core/records/classRecords';
import { useContextQuery } from '@/core/teacher';
import { type RecordSetting, useDayAttendance, useRecordBasicInfo } from './queries';

interface NewRecordSource {
  institutionId: number;
  /** "yyyy-MM-dd" */
  recordDate: string;
  basicInfo: ClassRecordBasicInfo;
  /** None until they are known. */
  kidAttendDetails?: KidAttendance[];
  classRecordSetting: ClassRecordSetting;
  teacher: { id: number; name: string };
  /** When the writing began. */
  now: Date;
}

/** A new record with everything that is known before a word has been written. */
function buildClassRecord(source: NewRecordSource): ClassRecord {
  const { institutionId, recordDate, basicInfo, kidAttendDetails, teacher } = source;
  const { classRecordSetting: setting } = source;
  const { grade, teacherClasses } = basicInfo;
  const { id: teacherId, name: teacherName } = teacher;
  const now = source.now.toISOString();
  return {
    institutionId,
    institutionBranchId: basicInfo.institutionBranchId,
    classId: basicInfo.id,
    className: basicInfo.name,
    classCode: String(basicInfo.code),
    classYear: basicInfo.year,
    gradeId: grade && String(grade.id),
    gradeName: grade?.name,
    recordDate,
    classRecordTeachers: teacherClasses?.flatMap(({ teacher: it }) =>
      it ? [{ teacherId: it.id, teacherName: it.name }] : [],
    ),
    kidAttendDetails,
    weather: '',
    specialRecord: setting.specialRecord,
    item1: setting.item1Content,
    item2: setting.item2Content,
    item3: setting.item3Content,
    item4: setting.item4Content,
    creator: teacherId,
    creatorName: teacherName,
    createdDate: now,
    updateId: teacherId,
    updateName: teacherName,
    updateDate: now,
    sender: teacherId,
    senderName: teacherName,
    sentDate: now,
    isConfirmed: false,
  };
}

/** The record of a class and day before anything is written; nothing until all is known that it starts from. */
export function useNewRecord(classId: number, day: Date, setting: RecordSetting) {
  const recordDate = getDateStr(day);
  const context = useContextQuery();
  const info = useRecordBasicInfo(classId);
  const attendance = useDayAttendance(classId, recordDate);
  const { classRecordSetting } = setting;
  const teacher = context.data?.teacher;
  const record =
    context.data && teacher && info.data && classRecordSetting
      ? buildClassRecord({
          institutionId: context.data.institution.id,
          recordDate,
          basicInfo: info.data,
          kidAttendDetails: attendance.data,
          classRecordSetting,
          teacher,
          now: new Date(info.dataUpdatedAt),
        })
      : undefined;

  const sources = [setting, info, attendance];
  return {
    newRecord: record,
    teacher,
    isLoading: context.isFetching || sources.some(({ isFetching }) => isFetching),
    sources,
  };
}
