import { enumeration, type EnumValue } from '@/common/enumeration';
import type { KidContact, KidRecord } from '@/core/records/kids';
import type { LeaveRecord } from '@/core/records/leave';

/** The kinds in which a kid's record is read; the service knows no 6. */
export const KidDetailType = enumeration({
  所有情报: 0,
  基本情报: 1,
  在籍情报: 2,
  联系人情报: 3,
  兄弟情报: 4,
  class情报: 5,
  当年的指导要録: 7,
  所有年度的指導要録: 8,
});
export type KidDetailType = EnumValue<typeof KidDetailType>;

/** A kid as the detail shows it. */
export interface KidDetailRecord extends KidRecord {
  /** A text key. */
  kidStatus?: string;
  /** The first guardian. */
  kidContact?: KidContact;
}

/** One day with the leave contacts that cover it. */
export interface LeaveDayGroup {
  /** "yyyy-MM-dd"; a leave of several days may have begun before. */
  leaveStartDate: string;
  list: LeaveRecord[];
}
