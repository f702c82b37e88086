import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { getFiscalYear, isInvalidDate } from '@/common/dates';
import { readId } from '@/common/numbers';
import { useTellMissing } from '@/components/alerts';
import { useRouteParams } from '@/core/navigation';
import type { LeaveBusChoice } from '@/core/records/leave';
import type { LeaveReason } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { createLeaveForm, leaveReducer } from './leaveReducer';
import { useKidBusList, useLeave } from './queries';
import { useAllMasterReasons } from './reasons';

export type LeaveMode = 'create' | 'detail' | 'edit';

const noReasons: LeaveReason[] = [];
const noChoices: LeaveBusChoice[] = [];

/** The form of a leave contact, filled from what the screen was opened with. */
export function useLeaveForm() {
  const { leaveId: givenId, selectedDate } = useRouteParams<'leaveUpsert'>();
  const [mode, setMode] = useState<LeaveMode>(givenId === undefined ? 'create' : 'detail');
  const [form, dispatch] = useReducer(leaveReducer, selectedDate, (day) =>
    createLeaveForm(day === undefined || isInvalidDate(day) ? new Date() : new Date(day)),
  );
  const isNew = mode === 'create';

  const { data: reasons = noReasons } = useAllMasterReasons(true);
  useEffect(() => dispatch({ type: 'initReasonList', payload: reasons }), [reasons]);

  // Links of other programs bring it, too.
  const leaveId = readId(givenId);
  const { data, isFetching, isFetched, isLoadingError, refetch } = useLeave(leaveId);
  const leave = data ?? undefined;
  const fill = useEffectEvent(() => {
    // What somebody changes must not be taken away by a late answer.
    if (leave && mode !== 'edit') dispatch({ type: 'initLeaveDetail', payload: leave });
  });
  useEffect(() => fill(), [leave]);

  const isMissing = !isNew && !leave && (leaveId === undefined || (isFetched && !isFetching));
  const tellMissing = useEffectEvent(useTellMissing(i18nKeys.QK_LEAVE));
  useEffect(() => {
    if (isMissing) tellMissing();
  }, [isMissing]);

  const { kidId, startDate } = form.selected;
  const buses = useKidBusList(kidId, isNew ? undefined : (leave?.year ?? getFiscalYear(startDate)));
  const kidBuses = buses.data;
  const choices = leave?.byBusDetail ?? noChoices;
  useEffect(
    () => dispatch({ type: 'initBusInfo', payload: { kidBuses, choices } }),
    [kidBuses, choices],
  );

  return {
    form,
    dispatch,
    mode,
    edit: () => setMode('edit'),
    leaveId,
    leave,
    isLeaveFetching: isFetching,
    /** Only while the contact is missing because its request failed. */
    reload: isLoadingError && !isFetching ? refetch : undefined,
    isLoading: isFetching || buses.isFetching,
    isBusError: buses.isError,
  };
}

export type LeaveForm = ReturnType<typeof useLeaveForm>;
export type LeaveDispatch = LeaveForm['dispatch'];
