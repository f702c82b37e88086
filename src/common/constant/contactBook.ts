import { enumeration, type EnumValue } from '../enumeration';

/** Whose entry an item belongs to. */
export const ContactBookItemTarget = enumeration({ Parent: 1, Teacher: 2, Both: 3 });
export type ContactBookItemTarget = EnumValue<typeof ContactBookItemTarget>;

export const ContactBookRecordType = enumeration({ Parent: 1, Teacher: 2 });
export type ContactBookRecordType = EnumValue<typeof ContactBookRecordType>;

export const ContactBookItemType = enumeration({
  Text: 1,
  Image: 2,
  SingleChoice: 3,
  Radio: 4,
  TimeRange: 5,
  Temperature: 6,
});
export type ContactBookItemType = EnumValue<typeof ContactBookItemType>;

/** `All` is a filter, no state: a request for all sends none. */
export const ContactBookRecordParentStatus = enumeration({ All: 0, NotCreated: 1, Submitted: 2 });
export type ContactBookRecordParentStatus = EnumValue<typeof ContactBookRecordParentStatus>;

/** `All` is a filter, no state: a request for all sends none. */
export const ContactBookRecordTeacherStatus = enumeration({
  All: 0,
  NotCreated: 1,
  InProgress: 2,
  Published: 3,
});
export type ContactBookRecordTeacherStatus = EnumValue<typeof ContactBookRecordTeacherStatus>;
