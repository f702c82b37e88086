import { useState } from 'react';
import { getFiscalYear, isInvalidDate } from '@/common/dates';
import { readId } from '@/common/numbers';
import { useTellWhenMissing } from '@/components/alerts';
import { useDraft } from '@/components/form';
import { useRouteParams } from '@/core/navigation';
import type { LeaveReason } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { useKidBusList, useLeave } from '../queries';
import { useAllMasterReasons } from '../reasons';
import { createDraft, type LeaveDraft, toDraft } from './leaveDraft';
import { computeBusList, decideRide, type Ride } from './rides';

type LeaveMode = 'create' | 'detail' | 'edit';

const noReasons: LeaveReason[] = [];

/** The form of a leave contact, over what the screen was opened with. */
export function useLeaveForm() {
  const { leaveId: givenId, selectedDate } = useRouteParams<'leaveUpsert'>();
  const [mode, setMode] = useState<LeaveMode>(givenId === undefined ? 'create' : 'detail');
  const [day] = useState(() =>
    selectedDate === undefined || isInvalidDate(selectedDate) ? new Date() : new Date(selectedDate),
  );
  const isNew = mode === 'create';

  // Links of other programs bring it, too.
  const leaveId = readId(givenId);
  const query = useLeave(leaveId);
  const leave = query.data ?? undefined;
  const isMissing = !isNew && !leave && (leaveId === undefined || query.isSuccess);
  useTellWhenMissing(isMissing, i18nKeys.QK_LEAVE);

  const { draft, change } = useDraft(leave ? toDraft(leave) : createDraft(day), { asks: false });
  const { data: reasons = noReasons } = useAllMasterReasons(true);
  const year = isNew ? undefined : (leave?.year ?? getFiscalYear(draft.startDate));
  const buses = useKidBusList(draft.kidId, year);
  const withRides = (state: LeaveDraft) => computeBusList(state.byBusDetail, buses.data);

  return {
    draft: {
      ...draft,
      // An absence begins with the first that the institution offers.
      reason: draft.reason ?? reasons[0]?.code,
      byBusDetail: withRides(draft),
    },
    change,
    decideRide: (ride: Ride) =>
      change((latest) => ({ byBusDetail: decideRide(withRides(latest), ride) })),
    mode,
    edit: () => setMode('edit'),
    leaveId,
    leave,
    query,
    reasons,
    buses,
  };
}

export type LeaveForm = ReturnType<typeof useLeaveForm>;
