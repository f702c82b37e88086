import { enumeration, type EnumValue } from '@/common/enumeration';

/** What is recorded of a kid for a day. */
export const AttendState = enumeration({
  nil: 0,
  attend: 1,
  sick: 2,
  casual: 3,
  late: 5,
  leaveEarly: 6,
  paused: 8,
  funeral: 9,
  publicAffairs: 10,
  lateAndLeaveEarly: 11,
});
export type AttendState = EnumValue<typeof AttendState>;

/** How the institution names its kids in lists of attendance. */
export const NameDisplay = enumeration({ name: 0, furiGana: 1 });
export type NameDisplay = EnumValue<typeof NameDisplay>;
