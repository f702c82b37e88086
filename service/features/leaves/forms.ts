import type { LeaveRecord } from '@/core/records/leave';
import type { NurseryData } from '../../data/index.ts';
import { findKid, placeOf } from '../../data/people.ts';
import { omit } from '../../records.ts';
import { instant, listOf, number, oneOf, optional, text, WrongRequest } from '../../shapes.ts';
import { type Leave, leaveContent, leaveStatus } from './records.ts';

/** A leave contact with the names that go with the kid. */
export function leaveRecord(data: NurseryData, leave: Leave): LeaveRecord {
  const kid = findKid(data, leave.kidId);
  const { kidClass, clubs } = placeOf(data, kid);
  return {
    ...omit(leave, 'institutionId'),
    kidName: kid.name,
    kidNickName: kid.nickName,
    furiGana: kid.furiGana,
    class: kidClass?.name ?? '',
    course: clubs.map(({ name }) => name).join(','),
  };
}

export const overlaps = (leave: Leave, start = '', end = '9') =>
  leave.leaveStartDate <= end && leave.leaveEndDate >= start;

export const waitingLeaves = (data: NurseryData, kidIds: number[]) =>
  data.leaves.filter(
    ({ kidId, status }) => kidIds.includes(kidId) && status === leaveStatus.unconfirmed,
  );

/** The local days that a leave covers, as the instants at which they begin. */
export function daysOf({ leaveStartDate, leaveEndDate }: Leave) {
  const days: string[] = [];
  const end = new Date(leaveEndDate);
  for (const day = new Date(leaveStartDate); day <= end; day.setDate(day.getDate() + 1)) {
    days.push(day.toISOString());
  }
  return days;
}

export const leaveSaveBody = {
  institutionId: number,
  kidId: number,
  kidName: text,
  content: oneOf(...Object.values(leaveContent)),
  reason: optional(number),
  leaveStartDate: instant,
  leaveEndDate: instant,
  memo: text,
  byBusDetail: listOf({
    busId: number,
    busName: text,
    byBusList: listOf({ tag: oneOf(1, 2), isByBus: oneOf(0, 1) }),
  }),
  userName: text,
};

export function checkReason({ content, reason }: { content: number; reason?: number | undefined }) {
  if ((content === leaveContent.absent) !== (reason !== undefined)) {
    throw new WrongRequest('body.reason belongs to an absence, and to nothing else');
  }
}

/** A kid cannot be announced twice with the same content for the same day. */
export const isRepeated = (data: NurseryData, saved: Leave) =>
  data.leaves.some(
    (leave) =>
      leave.id !== saved.id &&
      leave.kidId === saved.kidId &&
      leave.content === saved.content &&
      overlaps(leave, saved.leaveStartDate, saved.leaveEndDate),
  );
