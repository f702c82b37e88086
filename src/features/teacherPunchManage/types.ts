import type { TeacherPunchDayRecord } from '@/core/records/staffPunches';

/** One member of staff in the list of a day. */
export interface TeacherDailyPunchRow extends TeacherPunchDayRecord {
  teacherName: string;
}

/** Names, in the order of the list. */
export interface PunchStatusGroups {
  atWork: string[];
  rest: string[];
  offWork: string[];
}
