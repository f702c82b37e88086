import { getDateStart } from '@/common/dates';
import type { CocKid } from '@/core/records/classes';
import {
  LeaveAction,
  LeaveContent,
  type LeaveBusChoice,
  type LeaveRecord,
  type LeaveSaveBody,
} from '@/core/records/leave';
import { getLastSecond } from '../queries';

export interface LeaveDraft {
  /** 0 while no kid is chosen. */
  kidId: number;
  kidName: string;
  /** Only of a new contact. */
  kid?: CocKid;
  startDate: Date;
  endDate: Date;
  content: LeaveContent;
  /** The code of one. */
  reason?: number;
  memo: string;
  byBusDetail: LeaveBusChoice[];
}

/** A new leave contact. */
export const createDraft = (day: Date): LeaveDraft => ({
  kidId: 0,
  kidName: '',
  startDate: day,
  endDate: day,
  content: LeaveContent.Leave_Option_Leave,
  memo: '',
  byBusDetail: [],
});

export const toDraft = (leave: LeaveRecord | LeaveSaveBody): LeaveDraft => ({
  kidId: leave.kidId,
  kidName: leave.kidName,
  startDate: new Date(leave.leaveStartDate),
  endDate: new Date(leave.leaveEndDate),
  content: leave.content,
  reason: leave.reason ?? undefined,
  memo: leave.memo ?? '',
  byBusDetail: leave.byBusDetail ?? [],
});

/** How the teacher has entered the contact on a parent's behalf; only they may change it later. */
export const findOwnEntry = ({ history }: Pick<LeaveRecord, 'history'>, teacherId?: number) =>
  history?.find(
    ({ action, actionUserId }) =>
      action === LeaveAction.Agent && Boolean(teacherId) && Number(actionUserId) === teacherId,
  );

/** The last day never lies before the first. */
export function setDay(draft: LeaveDraft, day: Partial<Pick<LeaveDraft, 'startDate' | 'endDate'>>) {
  const { startDate, endDate } = { ...draft, ...day };
  return { startDate, endDate: startDate > endDate ? startDate : endDate };
}

/** The whole leave contact; only an absence has a reason. */
export const buildSaveBody = (
  { kidId, kidName, content, reason, startDate, endDate, memo, byBusDetail }: LeaveDraft,
  given: Pick<LeaveSaveBody, 'id' | 'institutionId' | 'userName'>,
): LeaveSaveBody => ({
  ...given,
  kidId,
  kidName,
  content,
  reason: content === LeaveContent.Leave_Option_Leave ? reason : undefined,
  leaveStartDate: getDateStart(startDate).toISOString(),
  leaveEndDate: getLastSecond(endDate).toISOString(),
  memo: memo.trim(),
  byBusDetail,
});
