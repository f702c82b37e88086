import { useAlert } from '@/components/alerts';
import { FloatingSpinner } from '@/components/FloatingSpinner';
import { Retry } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { useRouteParams } from '@/core/navigation';
import { ByBusStatus, LeaveContent } from '@/core/records/leave';
import { useContextQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { buildSaveBody } from '../buildSaveBody';
import { LeaveBus } from '../components/LeaveBus';
import { LeaveFields } from '../components/LeaveFields';
import { LeaveHistory } from '../components/LeaveHistory';
import { LeaveOperations } from '../components/LeaveOperations';
import type { LeaveEditorState } from '../leaveReducer';
import { useActorName, useDeleteLeave, useSaveLeave } from '../mutations';
import { useLeaveForm } from '../useLeaveForm';

const NO_REASONS = '園が欠席理由の設定を正しくおこなっていないため、欠席連絡ができません。';

const titles = {
  create: i18nKeys.LEAVE_TITLE_BEHALF,
  detail: i18nKeys.LEAVE_TITLE_DETAIL,
  edit: i18nKeys.QK_EDIT,
};

/** What keeps a leave contact from being saved. */
function findFault({ selected, enabledReasonList }: LeaveEditorState): string | undefined {
  const { content, reason, byBusState } = selected;
  const isReasonKnown = enabledReasonList.some(({ code }) => code === reason);
  if (content === LeaveContent.Leave_Option_Leave && !isReasonKnown) return NO_REASONS;
  const isDecided = byBusState.every(({ byBusList }) =>
    byBusList.every(
      ({ isByBus }) => isByBus === ByBusStatus.Take || isByBus === ByBusStatus.NotTake,
    ),
  );
  return isDecided ? undefined : i18nKeys.LEAVE_BUS_NOT_SELECT_ALL_TIPS;
}

/** Shows a leave contact, changes one, or takes one on a parent's behalf. */
export const LeaveUpsert = () => (
  // Opened anew for another contact, the screen has nothing left of the former.
  <LeaveEditor key={String(useRouteParams<'leaveUpsert'>().leaveId)} />
);

function LeaveEditor() {
  const { form, dispatch, mode, edit, leaveId, leave, ...state } = useLeaveForm();
  const alert = useAlert();
  const { data: institutionId, isLoading: isContextLoading } = useContextQuery(
    ({ institution }) => institution.id,
  );
  const userName = useActorName() ?? '';
  const save = useSaveLeave();
  const remove = useDeleteLeave();
  const isBusy = state.isLoading || isContextLoading;
  const isUpdating = save.isLoading && mode === 'edit';
  const isLocked = mode === 'detail' || isBusy || isUpdating || remove.isLoading;

  function submit() {
    const message = findFault(form);
    if (institutionId === undefined) return;
    if (message) alert({ message });
    else save.mutate(buildSaveBody(form.selected, { id: leaveId, institutionId, userName }));
  }
  return (
    <Page
      column="form"
      isSaving={save.isLoading}
      rightComponent={
        mode === 'detail' ? (
          leave &&
          !state.isLeaveFetching && (
            <LeaveOperations
              isDeleting={remove.isLoading}
              leave={leave}
              onDelete={() => remove.mutate(leave)}
              onEdit={edit}
            />
          )
        ) : (
          <RightComponent
            disabled={isBusy || form.selected.kidId === 0 || state.isBusError}
            loading={save.isLoading}
            onPress={submit}
            title={i18nKeys.QK_SAVE}
          />
        )
      }
      title={titles[mode]}
    >
      {isBusy && <FloatingSpinner />}
      <LeaveFields dispatch={dispatch} form={form} isLocked={isLocked} leave={leave} mode={mode} />
      <LeaveBus dispatch={dispatch} disabled={isLocked} kidBusList={form.selected.byBusState} />
      {state.reload && <Retry onRetry={state.reload} />}
      {mode === 'detail' && leave && <LeaveHistory historyList={form.history} />}
    </Page>
  );
}
