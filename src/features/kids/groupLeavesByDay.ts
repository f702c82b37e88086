import { groupBy } from '@/common/collections';
import { fillDateRangeByDay } from '@/common/dates';
import type { LeaveRecord } from '@/core/records/leave';
import type { LeaveDayGroup } from './types';

/** A leave without an end, or with one before its start, covers its first day. */
function getDays({ leaveStartDate: start, leaveEndDate: end }: LeaveRecord) {
  return fillDateRangeByDay(start, end > start ? end : start);
}

/** Each leave under every day that it covers: the latest day first, and there what was sent last. */
export function groupLeavesByDay(leaves: readonly LeaveRecord[]): LeaveDayGroup[] {
  const bySendTime = leaves.toSorted((a, b) => compare(b.sendTime ?? '', a.sendTime ?? ''));
  const entries = bySendTime.flatMap((leave) => getDays(leave).map((day) => ({ day, leave })));
  return Object.entries(groupBy(entries, 'day'))
    .map(([leaveStartDate, list]) => ({ leaveStartDate, list: list.map(({ leave }) => leave) }))
    .sort((a, b) => compare(b.leaveStartDate, a.leaveStartDate));
}

const compare = (a: string, b: string) => Number(a > b) - Number(a < b);
