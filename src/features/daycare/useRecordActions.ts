import { useState } from 'react';
import { useNavigation } from '@/core/navigation';
import { useAllowCreate } from './mutations/checks';
import { useDaycareDelete } from './mutations/records';
import type { KidStage } from './types';
import { useDaycarePwd } from './useDaycarePwd';

interface ActionsSource {
  kidId: number;
  kidName?: string;
  /** The stage on show. */
  selectedStage?: KidStage;
}

/** What can be done with the record on show, each behind the password for editing. */
export function useRecordActions({ kidId, kidName, selectedStage }: ActionsSource) {
  const navigation = useNavigation();
  const gate = useDaycarePwd();
  const { isCheckingCreate, createIfAllowed } = useAllowCreate(kidId);
  const deletion = useDaycareDelete();
  const [hasNoStage, setHasNoStage] = useState(false);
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
  function edit() {
    if (!selectedStage) return;
    const { stageKey, stageYear, daycareModel } = selectedStage;
    const daycareYear = daycareModel?.year ?? stageYear;
    runAfterPassword(() => navigation.navigate('daycareUpdate', { kidId, stageKey, daycareYear }));
  }
  return {
    isBusy: gate.isLoadingPwd || gate.isCheckingPwd || isCheckingCreate || deletion.isDeleting,
    isDeleting: deletion.isDeleting,
    edit,
    /** The service has to agree first. */
    create() {
      if (!selectedStage) {
        setHasNoStage(true);
        return;
      }
      createIfAllowed(selectedStage.stageKey, edit);
    },
    askToDelete: () => runAfterPassword(() => deletion.setShowDeleteAlert(true)),
    dialogs: {
      gate,
      hasNoStage,
      setHasNoStage,
      deletion,
      onPassword: () => pendingAction && gate.checkEditPwd(pendingAction),
      onDelete() {
        const model = selectedStage?.daycareModel;
        if (model) deletion.deleteDaycare({ model, kidName });
      },
    },
  };
}
