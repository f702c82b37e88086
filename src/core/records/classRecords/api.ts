import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import type {
  ClassRecord,
  ClassRecordClassInfo,
  ClassRecordConfirmInfo,
  KidAttendance,
  ClassRecordListQuery,
  ClassRecordRepeatOption,
  ClassRecordSetting,
  ClassRecordStaticOption,
} from './types';

function withConfirmed(record: ClassRecord): ClassRecord {
  return { ...record, isConfirmed: Boolean(record.confirmId) };
}

export async function getRecordList(query: ClassRecordListQuery): Promise<ClassRecord[]> {
  const reply = await FetchClient.post<ApiEnvelope<ClassRecord[]>>(
    buildUri('teachingV2', 'classrecords/zt/classes'),
    { ...query, mode: 'date', orderFields: 'code,furiGana' },
  );
  return reply.data.data.map(withConfirmed);
}

/** Null when the record does not exist. */
export async function getRecord(recordId: number): Promise<ClassRecord | null> {
  const reply = await FetchClient.get<ApiEnvelope<ClassRecord | null>>(
    buildUri('teachingV2', `classrecords/zt/${recordId}`),
  );
  const record = reply.data.data;
  return record ? withConfirmed(record) : null;
}

export function addClassRecord(record: ClassRecord) {
  return FetchClient.post(buildUri('teachingV2', 'classrecords/zt'), record);
}

export function updateClassRecord(record: ClassRecord) {
  return FetchClient.put(buildUri('teachingV2', 'classrecords/zt'), record);
}

export function updateConfirmInfo(recordId: number, info: ClassRecordConfirmInfo) {
  return FetchClient.post(buildUri('teachingV2', `classrecords/zt/${recordId}`), info);
}

export function delClassRecord(recordId: number) {
  return FetchClient.delete(buildUri('teaching', 'classrecord'), {
    params: { recordId, delDate: new Date().toISOString() },
  });
}

export async function getBasicInfoRecord(classId: number): Promise<ClassRecordClassInfo> {
  const reply = await FetchClient.get<ApiEnvelope<{ classInfo: ClassRecordClassInfo }>>(
    buildUri('teaching', 'basicInfo4Record'),
    { params: { classId } },
  );
  return reply.data.data.classInfo;
}

/** The kids of the class in the states that follow from the day's leave contacts. */
export async function getLeave2Attendance(classId: number, day: string): Promise<KidAttendance[]> {
  const reply = await FetchClient.get<ApiEnvelope<KidAttendance[]>>(
    buildUri('teachingV2', `classrecords/zt/class/${classId}/leave/attendance`),
    { params: { day } },
  );
  return reply.data.data;
}

export async function getRecordSetting(): Promise<ClassRecordSetting> {
  const reply = await FetchClient.get<{ setting: ClassRecordSetting }>(
    buildUri('teaching', 'classrecord/setting'),
  );
  return reply.data.setting;
}

export async function getClassRecordStaticOption(): Promise<ClassRecordStaticOption> {
  const reply = await FetchClient.get<{ option: ClassRecordStaticOption }>(
    buildUri('teaching', 'classrecord/statisticOption'),
  );
  return reply.data.option;
}

/** Whether the class already has a record for the day. */
export async function isRepeat(option: ClassRecordRepeatOption): Promise<{ isRepeat: boolean }> {
  const reply = await FetchClient.get<ApiEnvelope<{ isRepeat: boolean }>>(
    buildUri('teaching', 'classrecord/isrepeat'),
    { params: { option: JSON.stringify(option) } },
  );
  return reply.data.data;
}
