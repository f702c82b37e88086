import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAlert } from '@/components/alerts';
import { Card } from '@/components/Card';
import { Loaded } from '@/components/Loaded';
import { FailureStrip, ReloadLine } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { useRouteParams } from '@/core/navigation';
import { ByBusStatus, LeaveContent } from '@/core/records/leave';
import { useContextQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { LeaveBus } from '../editor/LeaveBus';
import { buildSaveBody } from '../editor/leaveDraft';
import { LeaveFields } from '../editor/LeaveFields';
import { LeaveHistory } from '../editor/LeaveHistory';
import { LeaveOperations } from '../editor/LeaveOperations';
import { type LeaveForm, useLeaveForm } from '../editor/useLeaveForm';
import { useActorName, useDeleteLeave, useSaveLeave } from '../mutations';

const NO_REASONS = '園が欠席理由の設定を正しくおこなっていないため、欠席連絡ができません。';

const titles = {
  create: i18nKeys.LEAVE_TITLE_BEHALF,
  detail: i18nKeys.LEAVE_TITLE_DETAIL,
  edit: i18nKeys.QK_EDIT,
};

/** What keeps a leave contact from being saved. */
function findFault({ draft, reasons }: LeaveForm): string | undefined {
  const { content, reason, byBusDetail } = draft;
  const isReasonKnown = reasons.some(({ code }) => code === reason);
  if (content === LeaveContent.Leave_Option_Leave && !isReasonKnown) return NO_REASONS;
  const isDecided = byBusDetail.every(({ byBusList }) =>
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
  const form = useLeaveForm();
  const { draft, mode, leaveId, leave, query, buses } = form;
  const alert = useAlert();
  const { data: institutionId, isLoading: isContextLoading } = useContextQuery(
    ({ institution }) => institution.id,
  );
  const userName = useActorName() ?? '';
  const save = useSaveLeave();
  const remove = useDeleteLeave();
  const isBusy = query.isFetching || buses.isFetching || isContextLoading;
  const isUpdating = save.isLoading && mode === 'edit';
  const isLocked = mode === 'detail' || isBusy || isUpdating || remove.isLoading;

  function submit() {
    const message = findFault(form);
    if (institutionId === undefined) return;
    if (message) alert({ message });
    else save.mutate(buildSaveBody(draft, { id: leaveId, institutionId, userName }));
  }
  const operations = leave && !query.isFetching && (
    <LeaveOperations
      isDeleting={remove.isLoading}
      leave={leave}
      onDelete={() => remove.mutate(leave)}
      onEdit={form.edit}
    />
  );
  const saveButton = (
    <RightComponent
      disabled={isBusy || draft.kidId === 0 || buses.isError}
      loading={save.isLoading}
      onPress={submit}
      title={i18nKeys.QK_SAVE}
    />
  );
  const content: ReactNode = (
    <>
      {isBusy && <ReloadLine />}
      <LeaveFields form={form} isLocked={isLocked} />
      {buses.isError && !buses.isFetching ? (
        <Card title={i18nKeys.LEAVE_BUS_TIPS}>
          <View style={styles.failure}>
            <FailureStrip error={buses.error} onRetry={() => void buses.refetch()} />
          </View>
        </Card>
      ) : (
        <LeaveBus disabled={isLocked} kidBusList={draft.byBusDetail} onDecide={form.decideRide} />
      )}
      {mode === 'detail' && leave && <LeaveHistory historyList={leave.history ?? []} />}
    </>
  );
  return (
    <Page
      column={mode === 'detail' ? 'page' : 'form'}
      isSaving={save.isLoading}
      rightComponent={mode === 'detail' ? operations : saveButton}
      title={titles[mode]}
    >
      {mode === 'create' ? content : <Loaded query={query}>{() => content}</Loaded>}
    </Page>
  );
}

const styles = StyleSheet.create({ failure: { marginTop: 10 } });
