import type {
  TeacherApplyAdmitStatus,
  TeacherApplyPatternStatus,
  TeacherApplyType,
  TeacherLeavePeriod,
  TeacherLeaveType,
  TeacherPunchActionTypeEnum,
} from '@/common/constant';
import type { TeacherLeaveTypeSetting } from '@/core/teacher';

/** The day of leave and the like are instants on that day in Japan; times are "HH:mm". */
export interface TeacherLeaveApply {
  leaveTypeId: number;
  leaveType: TeacherLeaveType;
  leavePeriod?: TeacherLeavePeriod | null;
  leaveDate: string;
  leaveTimeStart?: string | null;
  leaveTimeHours?: number | null;
  /** When somebody comes late or leaves early. */
  delayOrEarlyTime?: string | null;
  /** The worked holiday that a compensatory leave makes up for. */
  overtimeDate?: string | null;
  reason?: string | null;
}

/** A punch that is to be corrected. */
export interface TeacherPunchApply {
  punchAction: TeacherPunchActionTypeEnum;
  punchDate: string;
  punchTime: string;
  reason?: string | null;
}

/** Work on a holiday, and the day that is to be free instead. */
export interface TeacherOvertimeApply {
  overtimeDate: string;
  leaveDate?: string | null;
  reason?: string | null;
}

/** What an application is about; it has the one part of its type. */
export interface TeacherApplyParts {
  leaveApply?: TeacherLeaveApply | null;
  punchApply?: TeacherPunchApply | null;
  overtimeApply?: TeacherOvertimeApply | null;
}

/** An application by itself. */
export interface TeacherApplyDetail extends TeacherApplyParts {
  id: number;
  type: TeacherApplyType;
  createTeacherId: number;
  /** Whether it may be edited or withdrawn now. */
  teacherAdmitCanCancel: boolean;
  teacherName?: string | null;
  applyDate: string;
  teacherAdmitId: number;
  teacherAdmitStatus: TeacherApplyAdmitStatus;
  /** The step of approval now due; none is the first one. */
  teacherAdmitCurrentStepIndex?: number | null;
}

/** What the approvers see of it, too. */
export type ApplyDetailCoreData = TeacherApplyParts &
  Pick<
    TeacherApplyDetail,
    | 'type'
    | 'applyDate'
    | 'teacherName'
    | 'teacherAdmitId'
    | 'teacherAdmitStatus'
    | 'teacherAdmitCurrentStepIndex'
  >;

/** How the institution labels a row of a form, and whether it must be filled. */
type FormRow<Name extends string> = Record<`${Name}${'Title' | 'SubTitle'}`, string> &
  Record<`${Name}Required`, boolean>;

export type TeacherApplyLeaveSetting = FormRow<
  'leaveDate' | 'delayOrEarlyTime' | 'overtimeDate' | 'reason'
>;
export type TeacherApplyPunchSetting = FormRow<'punchDate' | 'reason'> &
  Omit<FormRow<'punchTime'>, 'punchTimeSubTitle'>;
export type TeacherApplyOvertimeSetting = FormRow<'overtimeDate' | 'leaveDate' | 'reason'>;

/** One of the applications that the institution offers its staff; it has the part of its type. */
export interface TeacherApplySetting {
  id: number;
  type: TeacherApplyType;
  name: string;
  description?: string | null;
  status: TeacherApplyPatternStatus;
  leaveSetting?: TeacherApplyLeaveSetting | null;
  punchSetting?: TeacherApplyPunchSetting | null;
  overtimeSetting?: TeacherApplyOvertimeSetting | null;
}

/** Leave types by id. Read it with `findLeaveType`, since applications outlive their leave type. */
export type LeaveTypeMap = Readonly<Record<number, TeacherLeaveTypeSetting | undefined>>;

export interface TeacherApplyLeaveSettingEx extends TeacherApplyLeaveSetting {
  dailyWorkMinutes: number;
  leaveTypeMap: LeaveTypeMap;
}

/** With what the works setting says about leave. */
export interface TeacherApplySettingEx extends TeacherApplySetting {
  leaveSetting?: TeacherApplyLeaveSettingEx | null;
}

/** A new application; it has the one part of its type. */
export interface TeacherApplyInput extends TeacherApplyParts {
  applySettingId: number;
  teacherId: number;
  isInstead: boolean;
  type: TeacherApplyType;
}

export interface RemainHolidayQuery {
  teacherId: number;
  leaveTypeId: number;
  /** The fiscal year of the leave. */
  leaveDateYear: number;
  /** The application being edited, whose own days count as free. */
  applyId?: number;
}

export interface RemainHolidayInfo {
  remainHolidayDays: number;
  /** Worked holidays that no compensatory leave has used yet. */
  remainOvertimeList: string[];
  summerRange?: SummerRange | null;
}

export interface SummerRange {
  startDate: string;
  endDate: string;
}
