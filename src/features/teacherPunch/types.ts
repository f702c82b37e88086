import type { TeacherPunchActionTypeEnum } from '@/common/constant';
import type { OneDayPunchData } from '@/core/records/staffPunches';

/** A day of the month's table; one without a record has only its date. */
export interface MonthlyPunchRow extends Partial<OneDayPunchData> {
  date: string;
  isHoliday: boolean;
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
