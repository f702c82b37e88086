import { enumeration, type EnumValue } from '@/common/enumeration';
import type { KidAttendance } from './types';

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

/** The states of kids by the kid's id, so that changes of different kids go together. */
export type KidStates = Record<number, KidAttendance['attendState']>;

export const getStates = (kids?: readonly KidAttendance[] | null): KidStates =>
  Object.fromEntries((kids ?? []).map(({ id, attendState }) => [id, attendState]));

/** The kids with those states that are given. */
export const withStates = (kids: readonly KidAttendance[], states: KidStates): KidAttendance[] =>
  kids.map((kid) => (kid.id in states ? { ...kid, attendState: states[kid.id] } : kid));
