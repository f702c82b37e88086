import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import type { LeaveAction } from './enums';
import type { LeaveFlagBody, LeaveFlags, LeaveListBody, LeaveRecord, LeaveSaveBody } from './types';

/** Null when the leave contact does not exist. */
export async function detail(leaveId: number): Promise<LeaveRecord | null> {
  const reply = await FetchClient.get<ApiEnvelope<LeaveRecord | null>>(
    buildUri('communicationV2', 'leave/zt', String(leaveId)),
  );
  return reply.data.data ?? null;
}

export async function getLeaveList(body: LeaveListBody): Promise<{ rows: LeaveRecord[] }> {
  const reply = await FetchClient.post<ApiEnvelope<{ rows: LeaveRecord[] }>>(
    buildUri('communicationV2', '/leave/zt/list'),
    body,
  );
  return reply.data.data;
}

/** How many leave contacts of the kid wait for a confirmation. */
export async function getUnProcessLeaveCount(kidId: number): Promise<number> {
  const reply = await FetchClient.post<ApiEnvelope<number>>(
    buildUri('communicationV2', 'leave/zt/unproc-count'),
    { kidIds: [kidId] },
  );
  return reply.data.data;
}

export async function ztLeaveFlag({
  startDate,
  endDate,
  kidIds,
}: LeaveFlagBody): Promise<LeaveFlags> {
  const reply = await FetchClient.post<ApiEnvelope<LeaveFlags>>(
    buildUri('communicationV2', '/leave/zt/leave-flag'),
    { startDate, endDate, kidIds },
  );
  return reply.data.data;
}

export async function add(body: LeaveSaveBody): Promise<ApiEnvelope> {
  const reply = await FetchClient.post<ApiEnvelope>(
    buildUri('communicationV2', 'leave', 'zt'),
    body,
  );
  return reply.data;
}

export async function update(body: LeaveSaveBody): Promise<ApiEnvelope> {
  const reply = await FetchClient.put<ApiEnvelope>(
    buildUri('communicationV2', 'leave', 'zt'),
    body,
  );
  return reply.data;
}

/** Confirms one contact; answers `msgKey` "LEAVE_NOT_FOUND" when it is gone. */
export async function agree(leaveId: number, teacherName: string): Promise<ApiEnvelope> {
  const reply = await FetchClient.post<ApiEnvelope>(
    buildUri('communicationV2', 'leave', 'zt', 'approve', String(leaveId)),
    { leaveId, teacherName },
  );
  return reply.data;
}

/** Confirms every waiting contact of the kids. */
export function batchAgree({ kidIds, teacherName }: { kidIds: number[]; teacherName: string }) {
  return FetchClient.post(buildUri('communicationV2', 'leave', 'zt', 'approve'), {
    kidIds,
    teacherName,
  });
}

export function deleteLeave(leaveId: number) {
  return FetchClient.delete(buildUri('communicationV2', 'leave', String(leaveId)));
}

export function appendLeaveActionHistory(leaveId: number, actionUser: string, action: LeaveAction) {
  return FetchClient.put(buildUri('communicationV2', 'leave/append-history', String(leaveId)), {
    actionUser,
    action,
  });
}
