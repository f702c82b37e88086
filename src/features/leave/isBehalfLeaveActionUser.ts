import { LeaveAction, type LeaveHistoryEntry } from '@/core/records/leave';

/** Whether the teacher has entered the leave contact on a parent's behalf, and so may change it. */
export const isBehalfLeaveActionUser = (
  history: readonly LeaveHistoryEntry[],
  teacherId?: number,
) =>
  Boolean(teacherId) &&
  history.some(
    ({ action, actionUserId }) =>
      action === LeaveAction.Agent && Number(actionUserId) === teacherId,
  );
