import { fillDateRangeByDay } from '@/common/dates';
import type { LeaveRecord } from '@/core/records/leave';
import type { LeaveDayGroup } from './types';

const compare = (a: string, b: string) => Number(a > b) - Number(a < b);

/** A leave without an end, or with one before its start, covers its first day. */
function getDays({ leaveStartDate: start, leaveEndDate: end }: LeaveRecord) {
  return fillDateRangeByDay(start, end > start ? end : start);
}

/** Each leave under every day that it covers: the latest day first, and there what was sent last. */
export function groupLeavesByDay(leaves: readonly LeaveRecord[]): LeaveDayGroup[] {
  const groups = new Map<string, LeaveRecord[]>();
  for (const leave of leaves.toSorted((a, b) => compare(b.sendTime ?? '', a.sendTime ?? ''))) {
    for (const day of getDays(leave)) {
      const list = groups.get(day);
      if (list) list.push(leave);
      else groups.set(day, [leave]);
    }
  }
  return [...groups]
    .map(([leaveStartDate, list]) => ({ leaveStartDate, list }))
    .sort((a, b) => compare(b.leaveStartDate, a.leaveStartDate));
}
