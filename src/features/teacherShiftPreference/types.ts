import type {
  TeacherApplyAdmitStatus,
  TeacherLeavePeriod,
  TeacherLeaveType,
} from '@/common/constant';
import type { TeacherLeaveApply } from '@/core/records/staffApplications';
import type { TeacherShiftPreferenceStatus } from './constants';

/** A leave that has been applied for, with what the teacher may still do about it. */
export interface ApplyLeave extends TeacherLeaveApply {
  leaveApplyId: number;
  teacherAdmitStatus?: TeacherApplyAdmitStatus;
  /** The step of approval now due; none is the first one. */
  teacherAdmitCurrentStepIndex?: number;
  canCancel: boolean;
  createTeacherId: number;
  applyTeacherId: number;
  isInstead: boolean;
}

/** A day on which the teacher hopes for rest; nobody approves it. */
export interface PreferenceLeave {
  id?: number;
  leaveTypeId: number;
  leaveType: TeacherLeaveType;
  leavePeriod?: TeacherLeavePeriod;
  /** "yyyy-MM-dd" */
  leaveDate: string;
  /** "HH:mm", for hours of leave only. */
  leaveTimeStart?: string;
  leaveTimeHours?: number;
  /** The worked holiday that a compensatory leave makes up for, "yyyy-MM-dd". */
  overtimeDate?: string;
  reason: string;
}

/** When the teacher would like to work, "HH:mm". */
interface PreferenceTime {
  id: number;
  startTime?: string;
  endTime?: string;
}

export interface ShiftPreferenceDay {
  /** "yyyy-MM-dd" */
  date: string;
  applyLeave?: ApplyLeave;
  preferenceLeave?: PreferenceLeave;
  preferenceTime?: PreferenceTime;
}

export interface ShiftPreferenceMonth {
  status: TeacherShiftPreferenceStatus;
  /** The days that hold something. */
  detailList: ShiftPreferenceDay[];
}

/** The wished times of one day; empty texts where there is none. */
export interface PreferenceTimeEntry {
  date: string;
  startTime: string;
  endTime: string;
}

/** A time for some days of the week; what else the service keeps with it goes back as it came. */
export interface ShiftPreferenceOption {
  /** `WeekdayAndHoliday` numbers. */
  days: number[];
  startTime?: string;
  endTime?: string;
}

export interface YearMonth {
  year: number;
  /** 1 to 12. */
  month: number;
}
