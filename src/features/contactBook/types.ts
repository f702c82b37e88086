import type {
  ContactBookItemTarget,
  ContactBookItemType,
  ContactBookRecordParentStatus,
  ContactBookRecordTeacherStatus,
  ContactBookRecordType,
} from '@/common/constant/contactBook';
import { enumeration, type EnumValue } from '@/common/enumeration';
import type { LeaveContent } from '@/core/records/leave';

/** Whether the values of an item carry the time of the observation. */
export const RecordTimeOption = enumeration({ Hide: 0, ShowAndOptional: 1 });
export type RecordTimeOption = EnumValue<typeof RecordTimeOption>;

/** The names of the items that every institution has. */
export const ContactBookBuildInName = {
  Summary: 'summary',
  Image: 'summaryPic',
  ParentSleep: 'parentSleep',
} as const;
export type ContactBookBuildInName =
  (typeof ContactBookBuildInName)[keyof typeof ContactBookBuildInName];

/** Something that the institution wants noted about each kid and day. */
export interface ContactBookItem {
  id: number;
  /** Items stand in ascending code. */
  code: number;
  name: string;
  type: ContactBookItemType;
  target: ContactBookItemTarget;
  builtInName?: ContactBookBuildInName | null;
  required: boolean;
  /** No longer offered; records that hold values of it still show them. */
  stopped: boolean;
  /** What a SingleChoice item chooses from. */
  options?: string[] | null;
  /** How many values one record may hold. */
  maxRecordCount: number;
  recordTimeOption: RecordTimeOption;
}

/** Which items a grade uses on one side of the contact book. */
export interface ContactBookGradeItem {
  gradeId: number;
  target: ContactBookItemTarget;
  itemIds: number[];
}

export interface ContactBookGradeSetting {
  gradeId: number;
  isUsed: boolean;
  /** Whether new records of the grade publish themselves, unless somebody decides otherwise. */
  allowSchedulePublic?: boolean | null;
  /** "HH:mm" */
  schedulePublicTime?: string | null;
}

export interface ContactBookKid {
  id: number;
  name: string;
  furiGana?: string | null;
  avatar?: string | null;
  gender?: number;
  gradeId: number;
  enrollmentDate?: string | null;
  withdrawDate?: string | null;
  graduateDate?: string | null;
}

/** What a record holds of one item: a list of entries as JSON text. */
interface ContactBookStoredValue {
  contactBookItemId: number;
  value: string;
}

/** What parents or teachers wrote about a kid and day. */
export interface ContactBookRecord {
  /** A record without it counts as not created. */
  recordId?: number | null;
  date: string;
  type: ContactBookRecordType;
  /** Not published yet; only records of teachers. */
  isDraft?: boolean;
  /** When it was published or will be; of a parents' record, when it was submitted. */
  publicTime?: string | null;
  /** When a teachers' record was created. */
  submissionTime?: string | null;
  teacherName?: string | null;
  guardianName?: string | null;
  items: ContactBookStoredValue[];
}

interface ContactBookLeave {
  content: LeaveContent;
}

/** A kid of a day list, with the record of the list's side. */
export interface ContactBookKidRow {
  kid: ContactBookKid;
  record?: ContactBookRecord | null;
  leave?: ContactBookLeave | null;
}

/** The records of both sides, at most one of each. */
export interface ContactBookKidDay {
  kid: ContactBookKid;
  records: ContactBookRecord[];
}

export interface PictureEntry {
  imageUrl: string;
  thumbUrl: string;
}

/** An entry of a text, a choice or a temperature. */
export interface TextEntry {
  value: string;
  /** "HH:mm" */
  recordTime?: string;
}

/** Both as "HH:mm". */
export interface TimeRangeEntry {
  startTime?: string;
  endTime?: string;
  recordTime?: string;
}

/** The entries of an item; which members they have follows from the item's kind. */
export type ContactBookItemValue = (PictureEntry | TextEntry | TimeRangeEntry)[];

/** The entries of each item by its id. */
export type ItemValueMap = Readonly<Partial<Record<number, ContactBookItemValue>>>;

/** A page as it is written: the entries of each item, and whether it publishes itself at `publicTime`. */
export interface PageDraft extends ItemValueMap {
  readonly isPublic: boolean;
  readonly publicTime: Date;
}

export type ContactBookStatus = ContactBookRecordParentStatus | ContactBookRecordTeacherStatus;

/** What a day list shows of one kid. */
export interface ContactBookListRow<Status extends ContactBookStatus = ContactBookStatus> {
  /** "yyyy-MM-dd" */
  day: string;
  kid: ContactBookKid;
  record?: ContactBookRecord | null;
  status: Status;
  /** "HH:mm", when a draft will publish itself. */
  schedulePublicTime?: string;
  content: string;
  imageUrls: string[];
  leave?: ContactBookLeave | null;
}

export interface ContactBookListQuery<Status extends ContactBookStatus = ContactBookStatus> {
  /** "yyyy-MM-dd" */
  day: string;
  classIds: number[];
  /** Left out for all. */
  status?: Status;
  keyword?: string;
}

export interface ContactBookRecordSave {
  /** Only of a record that exists. */
  id?: number;
  kidId: number;
  /** "yyyy-MM-dd" */
  day: string;
  type: typeof ContactBookRecordType.Teacher;
  items: ContactBookStoredValue[];
  /** Whether the record publishes itself at `publicTime`. */
  isPublic: boolean;
  publicTime?: string;
}

export interface ContactBookPublishRequest {
  recordIds: number[];
  /** False withdraws the records. */
  isPublic: boolean;
  /** Without it they are published at once. */
  publicTime?: string;
}
