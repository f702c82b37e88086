import type { TeacherPunchActionTypeEnum } from '@/common/constant';
import type { Coordinate } from '@/components/map';

type ActionName = 'punchStart' | 'punchEnd' | 'punchRestStart' | 'punchRestEnd';
type Punches = Record<ActionName, string | null>;
type Positions = Record<`${ActionName}Location${'Lat' | 'Lng'}`, number | null>;

/** What the service keeps of a member of staff for a day; each time begins with "HH:mm". */
export interface TeacherPunchDayRecord extends Partial<Punches>, Partial<Positions> {
  date: string;
}

/** What screens show of one punch. */
export interface PunchData {
  /** "HH:mm", and empty without a punch. */
  punchTime?: string | null;
  punchLocation?: Coordinate;
}

export interface OneDayPunchData extends Record<TeacherPunchActionTypeEnum, PunchData> {
  date: string;
}

/** A day of the month's table; one without a record has only its date. */
export interface MonthlyPunchRow extends Partial<OneDayPunchData> {
  date: string;
  isHoliday: boolean;
}

export interface OneDayPunchRequest {
  teacherId: number;
  /** "yyyy-MM-dd" */
  date: string;
}

export interface MonthlyPunchRequest {
  teacherId: number | undefined;
  startDate: Date;
  endDate: Date;
}

export interface TeacherPunchRequest {
  /** A `TeacherPunchMethod` number. */
  punchOperationMethod: number;
  punchActionType: TeacherPunchActionTypeEnum;
  /** Who punches, where that is not the signed-in teacher. */
  teacherId?: number;
}

export interface QrCodeCheckResult {
  data?: {
    isValid: boolean;
    /** Until when the code is or was valid. */
    overdue?: string | null;
  } | null;
  msgKey?: string | null;
}

/** Who punches. */
export interface PunchTeacher {
  id: number;
  name: string;
}
