import type { AttendState, NameDisplay } from './states';

/** A kid of a class with its state on one day. */
export interface KidAttendance {
  id: number;
  name: string;
  nickName?: string | null;
  furiGana?: string | null;
  /** Absent when nothing is recorded. */
  attendState?: AttendState | null;
  /** Listed, but without a state of its own on that day. */
  notAtSchool?: boolean;
}

interface ClassRecordTeacher {
  teacherId: number;
  teacherName: string;
}

/** The daily record of one class. */
export interface ClassRecord {
  /** Absent on a new record. */
  id?: number;
  institutionId: number;
  institutionBranchId?: number | null;
  classId: number;
  className: string;
  classCode: string;
  classYear: number;
  /** Only for a record of no class. */
  clubName?: string | null;
  gradeId?: string | null;
  gradeName?: string | null;
  recordDate: string;
  classRecordTeachers?: ClassRecordTeacher[] | null;
  kidAttendDetails?: KidAttendance[] | null;
  weather?: string | null;
  specialRecord?: string | null;
  item1?: string | null;
  item2?: string | null;
  item3?: string | null;
  item4?: string | null;
  creator?: number | null;
  creatorName?: string | null;
  createdDate?: string | null;
  updateId?: number | null;
  updateName?: string | null;
  updateDate?: string | null;
  sender?: number | null;
  senderName?: string | null;
  sentDate?: string | null;
  confirmId?: number | null;
  confirmName?: string | null;
  confirmDate?: string | null;
  /** Not sent by the server: whether somebody approved the record. */
  isConfirmed?: boolean;
}

export interface ClassRecordListQuery {
  classIds: number[];
  /** "yyyy-MM-dd", as `endDate`. */
  startDate: string;
  endDate: string;
}

/** All three null take an approval back. */
export interface ClassRecordConfirmInfo {
  confirmId: number | null;
  confirmName: string | null;
  confirmDate: string | null;
}

/** Which parts a record has, how they are called and what a new one starts with. */
export interface ClassRecordSetting {
  isShowWeather?: boolean | number | null;
  isShowSpecialRecord?: boolean | number | null;
  isShowItem1?: boolean | number | null;
  isShowItem2?: boolean | number | null;
  isShowItem3?: boolean | number | null;
  isShowItem4?: boolean | number | null;
  isShowConfirmRecord?: boolean | number | null;
  item1Name?: string | null;
  item2Name?: string | null;
  item3Name?: string | null;
  item4Name?: string | null;
  specialRecord?: string | null;
  item1Content?: string | null;
  item2Content?: string | null;
  item3Content?: string | null;
  item4Content?: string | null;
}

/** What a new record takes over from its class. */
export interface ClassRecordClassInfo {
  id: number;
  name: string;
  code: string;
  year: number;
  institutionBranchId?: number | null;
  grade?: { id: number; name: string } | null;
  teacherClasses?: { teacher?: { id: number; name: string } | null }[] | null;
}

/** The same to those who write the record. */
export type ClassRecordBasicInfo = ClassRecordClassInfo;

/** How the institution shows its classes. */
export interface ClassRecordStaticOption {
  nameDisplay: NameDisplay;
  /** 1 puts the gender before code and reading. */
  sort: number;
  /** False lists only the kids who are enrolled in the month. */
  showAll: boolean;
}

export interface ClassRecordRepeatOption {
  classId: number;
  /** "yyyy-MM-dd" */
  recordDate: string;
  /** The start and end of the day, as ISO 8601 text. */
  startDate: string;
  endDate: string;
}
