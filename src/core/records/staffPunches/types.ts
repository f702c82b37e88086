import type { LatLng } from '@/common/busLocation';
import type { TeacherPunchActionTypeEnum } from '@/common/constant';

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
  punchLocation?: LatLng;
}

export interface OneDayPunchData extends Record<TeacherPunchActionTypeEnum, PunchData> {
  date: string;
}

export interface OneDayPunchRequest {
  teacherId: number;
  /** "yyyy-MM-dd" */
  date: string;
}
