import { getDateStart } from '@/common/dates';
import { LeaveContent, type LeaveSaveBody } from '@/core/records/leave';
import type { LeaveEditorState } from './leaveReducer';
import { getLastSecond } from './queries';

type Form = LeaveEditorState['selected'];

/** The whole leave contact; only an absence has a reason. */
export const buildSaveBody = (
  { kidId, kidName, content, reason, startDate, endDate, memo, byBusState }: Form,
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
  byBusDetail: byBusState,
});
