import type { AttendState } from '@/core/records/classRecords';
import type { NurseryData } from '../../data/index.ts';
import { pick } from '../../records.ts';
import { leaveContent } from './records.ts';

/** The numbers of the service. */
export const attendState = {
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
} as const satisfies Partial<typeof AttendState>;

/** The state that follows from the leave contacts of a kid on a day. */
export function announcedState(data: NurseryData, kidId: number, date: string): AttendState {
  const start = new Date(`${date}T00:00:00`).toISOString();
  const leave = data.leaves.find(
    (contact) =>
      contact.kidId === kidId && contact.leaveStartDate <= start && contact.leaveEndDate > start,
  );
  if (leave?.content === leaveContent.late) return attendState.late;
  if (leave?.content === leaveContent.early) return attendState.leaveEarly;
  if (leave?.content !== leaveContent.absent) return attendState.attend;
  return leave.reason === 4 ? attendState.casual : attendState.sick;
}

/** The kids of a class as lists of attendance name them. */
export const kidsOfClass = (data: NurseryData, classId: number) =>
  data.kids
    .filter((kid) => kid.classId === classId && kid.withdrawDate === null)
    .map((kid) => pick(kid, 'id', 'name', 'nickName', 'furiGana'));
