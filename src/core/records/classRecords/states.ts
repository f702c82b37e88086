import type { KidAttendance } from './types';

/** The states of kids by the kid's id, so that changes of different kids go together. */
export type KidStates = Record<number, KidAttendance['attendState']>;

export const getStates = (kids?: readonly KidAttendance[] | null): KidStates =>
  Object.fromEntries((kids ?? []).map(({ id, attendState }) => [id, attendState]));

/** The kids with those states that are given. */
export const withStates = (kids: readonly KidAttendance[], states: KidStates): KidAttendance[] =>
  kids.map((kid) => (kid.id in states ? { ...kid, attendState: states[kid.id] } : kid));
