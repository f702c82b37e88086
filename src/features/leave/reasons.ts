import { type LeaveReason, useContextQuery } from '@/core/teacher';

/** The institution's reasons of an absence; those that are switched off still name old ones. */
export const useAllMasterReasons = (onlyEnabled = false) =>
  useContextQuery(({ leaveReasons }): LeaveReason[] =>
    onlyEnabled ? leaveReasons.filter(({ enable }) => enable) : leaveReasons,
  );

/** Gives the text of a reason's code, and none for a code that no reason has. */
export function useGetReasonTextById() {
  const { data: reasons = [] } = useAllMasterReasons();
  return (code?: number | null) => reasons.find((reason) => reason.code === code)?.reason ?? '';
}
