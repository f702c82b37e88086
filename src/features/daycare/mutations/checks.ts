import type { DaycareStageKey } from '@/common/constant';
import { useMutation } from '@/core/query';
import { checkAllowCreate, checkDaycarePassword } from '../api';

/** The caller shows nothing of a failure but that the dialog stays. */
export const useCheckPassword = () =>
  useMutation(
    ({ password, purpose }: { password: string; purpose: 'viewing' | 'editing' }) =>
      checkDaycarePassword(password, purpose),
    { isSingle: true },
    false,
  );

/** Asks the service whether the kid may get a record of the stage; a failure counts as no. */
export const useCheckCreate = (kidId: number) =>
  useMutation(
    (stageKey: DaycareStageKey) => checkAllowCreate(kidId, stageKey),
    { isSingle: true },
    false,
  );
