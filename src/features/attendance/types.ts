import type { AttendState, KidAttendance } from '@/core/records/classRecords';

export interface LastUpdate {
  /** "leave", in any letter case, when the states were filled in from leave contacts. */
  updateFromFunc?: string | null;
  updateTeacherId?: number | null;
  updateTeacherName?: string | null;
  time: string;
}

/** A class on one day. */
export interface ClassAttendance {
  classId: number;
  /** Absent while nothing has been recorded. */
  lastUpdate?: LastUpdate | null;
  kids: KidAttendance[];
}

export interface AttendListCondition {
  /** "yyyy-MM-dd" */
  date: string;
  classIds: number[];
  orderFields: string;
  orderDirect: 'asc';
  /** Leaves out the kids who are not enrolled in the month. */
  onlyKidsInTheMonth: boolean;
}

export interface AttendChange {
  kidId: number;
  /** "yyyy-MM-dd" */
  day: string;
  /** Not a number where the kid's record is to be removed. */
  attendState: number;
}

export interface LeaveSync {
  kidIds: number[];
  /** "yyyy-MM-dd", as `endDate`. */
  startDate: string;
  endDate: string;
  /** Whether the kids without a leave contact count as present. */
  autoFill: boolean;
  updateFromFunc: string;
}

/** The days of a kid in one year and age stage. */
export interface KidAttendSum {
  educationDays: number;
  attendSum: Record<AttendState, number>;
}
