import { AttendState, type KidAttendance } from '@/core/records/classRecords';

/** Whether nobody is missing, late or leaves early. */
export const isAllAttend = (kids: readonly KidAttendance[]) =>
  !kids.some(({ attendState }) => Number(attendState) > AttendState.attend);

/** The kids whose state has changed. */
export function getChangedKids(kids: readonly KidAttendance[], before: readonly KidAttendance[]) {
  const states = new Map(before.map(({ id, attendState }) => [id, attendState]));
  return kids.filter(({ id, attendState }) => attendState !== states.get(id));
}

/** The kids whom the service wants to hear of: all but those who are present as before. */
export function getKidsToSend(kids: readonly KidAttendance[], before: readonly KidAttendance[]) {
  const changed = new Set(getChangedKids(kids, before));
  return kids.filter((kid) => changed.has(kid) || kid.attendState !== AttendState.attend);
}
