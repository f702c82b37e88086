import type { PunchEntryMode, PunchKidSearchMode, PunchType, PunchWay } from '@/common/constant';

/** What an institution allows on its kiosk. */
export interface PunchOption {
  punchWay: PunchWay;
}

export interface PunchKidSearchRequest {
  searchMode: PunchKidSearchMode;
  /** With `MatchSearch` the head kana of a row, otherwise empty. */
  searchString: string;
}

/** A kid on the kiosk. */
export interface PunchKid {
  id: number;
  name: string;
  /** May be empty. */
  furiGana: string;
  /** 0 for a kid without a class. */
  classType?: number;
  className?: string;
  /** Among siblings: whether the kid takes part in the next punch. */
  checked?: boolean;
}

/** About the current day of the service. */
export interface PunchExistRequest {
  kidIdList: number[];
  punchType: PunchType;
}

/** Times of day begin with "HH:mm"; an empty one stands for no punch. */
interface PunchTimes {
  goSchoolPunchTime?: string | null;
  leaveSchoolPunchTime?: string | null;
}

export interface PunchExistRow extends PunchTimes {
  kidId: number;
  name: string;
}

interface PunchKidEntry {
  kidId: number;
  kidName: string;
  /** The same for all kids of a request. */
  guardianId: number;
}

/** The service adds the time. */
export interface PunchRequest {
  punchKidCon: PunchKidEntry[];
  punchType: PunchType;
}

export interface PunchListRequest {
  /** "yyyy-MM-dd". */
  date: string;
  viewMode: number;
  entryMode: PunchEntryMode;
  classIdList: number[];
  clubIdList: number[];
  includeNoClassKids: boolean;
}

/** One kid on one day. */
export interface PunchRecordRow extends PunchTimes {
  kidId: number;
  name: string;
  code?: number | string | null;
  gradeName?: string | null;
  /** 1 for a regular class: only then its name is shown. */
  classType: number;
  className?: string | null;
  gender: number;
  avatar?: string | null;
  /** The relation of who came with the kid, or one of the two ids of `guardians.ts`. */
  goSchoolGuardianId?: number | null;
  leaveSchoolGuardianId?: number | null;
  hasApply?: boolean;
  enrollmentDate?: string | null;
  withdrawDate?: string | null;
  graduateDate?: string | null;
}

/** Both are always sent, each as "HH:mm"; an empty one removes the punch. */
export interface CorrectedTimes {
  goSchoolPunchTime: string;
  leaveSchoolPunchTime: string;
}

export interface PunchModifyRequest extends CorrectedTimes {
  kidId: number;
  date: string;
}
