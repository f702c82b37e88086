import { type ApiEnvelope, service } from '@/core/http';
import type { LeaveAction } from './enums';
import type { LeaveFlagBody, LeaveFlags, LeaveListBody, LeaveRecord, LeaveSaveBody } from './types';

const communication = service('communicationV2');

/** Null when the leave contact does not exist. */
export async function detail(leaveId: number): Promise<LeaveRecord | null> {
  return (await communication.get<LeaveRecord | null>(`leave/zt/${leaveId}`)) ?? null;
}

export const getLeaveList = (body: LeaveListBody) =>
  communication.search<{ rows: LeaveRecord[] }>('leave/zt/list', body);

/** How many leave contacts of the kid wait for a confirmation. */
export const getUnProcessLeaveCount = (kidId: number) =>
  communication.search<number>('leave/zt/unproc-count', { kidIds: [kidId] });

export const ztLeaveFlag = ({ startDate, endDate, kidIds }: LeaveFlagBody) =>
  communication.search<LeaveFlags>('leave/zt/leave-flag', { startDate, endDate, kidIds });

// The next three give the whole reply, also that of a refusal: `msgKey` decides how a screen goes on.

/** Not sent again after a time-out: the second one would be refused as a repetition of the first. */
export const add = (body: LeaveSaveBody) =>
  communication.reply.post<ApiEnvelope>('leave/zt', body, { once: true });

export const update = (body: LeaveSaveBody) =>
  communication.reply.put<ApiEnvelope>('leave/zt', body);

/** Confirms one contact; answers `msgKey` "LEAVE_NOT_FOUND" when it is gone. */
export const agree = (leaveId: number, teacherName: string) =>
  communication.reply.post<ApiEnvelope>(`leave/zt/approve/${leaveId}`, { leaveId, teacherName });

// Of the next two nobody reads the reply: what is gone or confirmed already is as it was wanted.

/** Confirms every waiting contact of the kids. */
export const batchAgree = (body: { kidIds: number[]; teacherName: string }) =>
  communication.reply.post<unknown>('leave/zt/approve', body);

export const deleteLeave = (leaveId: number) =>
  communication.reply.delete<unknown>(`leave/${leaveId}`);

export const appendLeaveActionHistory = (
  leaveId: number,
  actionUser: string,
  action: LeaveAction,
) => communication.put(`leave/append-history/${leaveId}`, { actionUser, action });
