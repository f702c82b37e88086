import type { ClassRecord as AppRecord } from '@/core/records/classRecords';
import type { NurseryData } from '../../data/index.ts';
import {
  day,
  flag,
  instant,
  listOf,
  nullable,
  number,
  oneOf,
  optional,
  text,
} from '../../shapes.ts';
import { kidOn, kidsOfClass, stateOn } from '../attendance/states.ts';
import { attendState } from '../leaves/attendance.ts';
import type { ClassRecord } from './records.ts';

/** The record with the kids of its class, who count as present unless something else is known. */
export function form(data: NurseryData, record: ClassRecord): AppRecord {
  const { classId, recordDate } = record;
  const kidAttendDetails = kidsOfClass(data, classId, recordDate).map((kid) =>
    kidOn(kid, recordDate, stateOn(data, kid, recordDate) ?? attendState.attend),
  );
  return { ...record, kidAttendDetails };
}

export const recordBody = {
  institutionId: number,
  institutionBranchId: number,
  classId: number,
  className: text,
  classCode: text,
  classYear: number,
  gradeId: text,
  gradeName: text,
  recordDate: day,
  classRecordTeachers: listOf({ teacherId: number, teacherName: text }),
  kidAttendDetails: listOf({
    id: number,
    name: text,
    nickName: optional(text),
    furiGana: text,
    attendState: nullable(oneOf(...Object.values(attendState))),
    notAtSchool: optional(flag),
  }),
  weather: text,
  specialRecord: text,
  item1: text,
  item2: text,
  item3: text,
  item4: text,
  creator: number,
  creatorName: text,
  createdDate: instant,
  updateId: number,
  updateName: text,
  updateDate: instant,
  sender: number,
  senderName: text,
  sentDate: instant,
  isConfirmed: flag,
};

export const confirmation = {
  confirmId: nullable(number),
  confirmName: nullable(text),
  confirmDate: nullable(instant),
};
