import { unlessGone } from '@/core/http';
import { noCacheQueryKeys, type QueryOptions, useQuery } from '@/core/query';
import { detail } from './api';
import type { LeaveRecord } from './types';

/** One leave contact; asks for nothing without an id. */
export function useLeaveDetail(
  leaveId: number | undefined,
  options?: QueryOptions<LeaveRecord | null>,
  showError = true,
) {
  return useQuery<LeaveRecord | null>(
    noCacheQueryKeys.leave.getDetail.toKeyWithArgs(leaveId ?? 0),
    () => unlessGone(detail(leaveId ?? 0)),
    { enabled: Boolean(leaveId), ...options },
    showError,
  );
}
