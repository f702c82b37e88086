import type { TeacherApplyAdmitStatus, TeacherApplyType } from '@/common/constant';
import type { TeacherApplyParts, TeacherApplySettingEx } from '@/core/records/staffApplications';
import type { TeacherPunchDayRecord } from '@/core/records/staffPunches';
import type { TeacherWorksSetting } from '@/core/teacher';

/** The days asked for, "yyyy-MM-dd", and the kinds of entries. */
export interface TeacherAttendanceParams {
  startDate: string;
  endDate: string;
  showShift: boolean;
  showPunch: boolean;
  showApply: boolean;
}

export interface TeacherAttendanceData {
  shiftList: TeacherShift[];
  punchList: TeacherPunchDayRecord[];
  applyList: TeacherAttendanceApply[];
}

/** A planned day of work: by a pattern, or with times of its own. Times begin with "HH:mm". */
export interface TeacherShift {
  shiftId: number;
  date: string;
  isCustom: boolean;
  patternId?: number;
  customStartTime?: string | null;
  customEndTime?: string | null;
  customRestStartTime?: string | null;
  customRestEndTime?: string | null;
  /** What the institution notes on the day; never sent. */
  dailyRemark?: string;
}

export interface TeacherShiftPattern {
  id: number;
  institutionId: number;
  name: string;
  shortName?: string | null;
  /** What calendars call it. */
  displayShortName: string;
  code: number;
  /** A `ColorValue` number. */
  colorType: number;
  startTime?: string | null;
  endTime?: string | null;
  restStartTime?: string | null;
  restEndTime?: string | null;
}

export interface TeacherShiftDailyRemark {
  date: string;
  remark: string;
}

/** An application in the work table. */
export interface TeacherAttendanceApply extends TeacherApplyParts {
  teacherApplyId: number;
  teacherApplyType: TeacherApplyType;
  /** The day that it concerns. */
  targetDate: string;
  applyDate: string;
  admitStatus: TeacherApplyAdmitStatus;
}

export type TeacherAttendanceDayGroup = TeacherAttendanceData;

/** Patterns by id. Read it with `findShiftPattern`, since shifts outlive their pattern. */
export type ShiftPatternMap = Readonly<Record<number, TeacherShiftPattern | undefined>>;

/** The setting that names the applications of each type, public or not. */
export type ApplySettingMap = Readonly<Partial<Record<TeacherApplyType, TeacherApplySettingEx>>>;

/** Whatever did not load is missing or empty; the rest shows without it. */
export interface TeacherAttendanceMaps {
  /** By day, "yyyy-MM-dd". */
  attendanceMap?: ReadonlyMap<string, TeacherAttendanceDayGroup>;
  shiftPatternMap: ShiftPatternMap;
  applySettingMap: ApplySettingMap;
  punchSetting?: TeacherWorksSetting;
}

/** One thing in the work table, with what names it. */
export type AttendanceEntry =
  | { type: 'shift'; data: TeacherShift; setting: ShiftPatternMap }
  | { type: 'punch'; data: TeacherPunchDayRecord; setting: TeacherWorksSetting | undefined }
  | { type: 'apply'; data: TeacherAttendanceApply; setting: ApplySettingMap };
