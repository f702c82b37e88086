import { useState } from 'react';
import { useAlert } from '@/components/alerts';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useCheckCreate, useDeleteDaycare } from './mutations';
import type { KidStage } from './types';
import { useDaycarePwd } from './useDaycarePwd';

/** A record is deleted after two questions. */
export type DeleteStep = 'ask' | 'confirm';

interface ActionsSource {
  kidId: number;
  kidName?: string;
  /** The stage on show. */
  selectedStage?: KidStage;
}

/** What can be done with the record on show, each behind the password for editing. */
export function useRecordActions({ kidId, kidName, selectedStage }: ActionsSource) {
  const navigation = useNavigation();
  const alert = useAlert();
  const gate = useDaycarePwd();
  const creation = useCheckCreate(kidId);
  const deletion = useDeleteDaycare();
  const [hasNoStage, setHasNoStage] = useState(false);
  const [deleteStep, setDeleteStep] = useState<DeleteStep>();
  /** Waits for the password. */
  const [pendingAction, setPendingAction] = useState<() => void>();

  function runAfterPassword(action: () => void) {
    if (gate.existEditPwd) {
      action();
      return;
    }
    setPendingAction(() => action);
    gate.showPwdConfirmDlg();
  }
  const tellNotAllowed = () =>
    alert({
      title: i18nKeys.KID_MANAGEMENT_TITLE_DAYCARE_UPDATE_CHECK_TITLE,
      message: i18nKeys.KID_MANAGEMENT_TITLE_DAYCARE_UPDATE_CHECK_CONTENT,
    });
  function edit() {
    if (!selectedStage) return;
    const { stageKey, stageYear, daycareModel } = selectedStage;
    const daycareYear = daycareModel?.year ?? stageYear;
    runAfterPassword(() => navigation.navigate('daycareUpdate', { kidId, stageKey, daycareYear }));
  }
  return {
    isBusy: gate.isLoadingPwd || gate.isCheckingPwd || creation.isLoading || deletion.isLoading,
    isDeleting: deletion.isLoading,
    edit,
    /** The service has to agree first. */
    create() {
      if (!selectedStage) {
        setHasNoStage(true);
        return;
      }
      creation.mutate(selectedStage.stageKey, {
        onSuccess: (isAllowed) => (isAllowed ? edit() : tellNotAllowed()),
        onError: tellNotAllowed,
      });
    },
    askToDelete: () => runAfterPassword(() => setDeleteStep('ask')),
    dialogs: {
      gate,
      hasNoStage,
      setHasNoStage,
      deleteStep,
      setDeleteStep,
      onPassword: () => pendingAction && gate.checkEditPwd(pendingAction),
      onDelete() {
        const model = selectedStage?.daycareModel;
        setDeleteStep(undefined);
        if (model) deletion.mutate({ model, kidName });
      },
    },
  };
}
