import type {
  ClassRecord,
  ClassRecordBasicInfo,
  ClassRecordSetting,
  KidAttendance,
} from '@/core/records/classRecords';

interface NewRecordSource {
  institutionId: number;
  /** "yyyy-MM-dd" */
  recordDate: string;
  basicInfo: ClassRecordBasicInfo;
  leaveAttend: KidAttendance[];
  classRecordSetting: ClassRecordSetting;
  teacher: { id: number; name: string };
  /** When the writing began. */
  now: Date;
}

/** A new record with everything that is known before a word has been written. */
export function buildClassRecord(source: NewRecordSource): ClassRecord {
  const { institutionId, recordDate, basicInfo, leaveAttend, teacher } = source;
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
    kidAttendDetails: leaveAttend,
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
