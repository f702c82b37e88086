import type { DaycareStageKey } from '@/common/constant';
import { useAlert } from '@/components/alerts';
import { useMutation } from '@/core/query';
import { i18nKeys } from '@/i18n';
import { checkAllowCreate, checkDaycarePassword } from '../api';

/** The caller shows nothing of a failure but that the dialog stays. */
export const useCheckPassword = () =>
  useMutation(
    ({ password, purpose }: { password: string; purpose: 'viewing' | 'editing' }) =>
      checkDaycarePassword(password, purpose),
    {},
    false,
  );

/** Asks the service whether the kid may get a record of a stage; a failure counts as no. */
export function useAllowCreate(kidId: number) {
  const alert = useAlert();
  const alertNotAllowCreateInfo = () =>
    alert({
      title: i18nKeys.KID_MANAGEMENT_TITLE_DAYCARE_UPDATE_CHECK_TITLE,
      message: i18nKeys.KID_MANAGEMENT_TITLE_DAYCARE_UPDATE_CHECK_CONTENT,
    });
  const { mutate, isLoading } = useMutation(
    (stageKey: DaycareStageKey) => checkAllowCreate(kidId, stageKey),
    {},
    false,
  );
  return {
    isCheckingCreate: isLoading,
    createIfAllowed: (stageKey: DaycareStageKey, create: () => void) =>
      mutate(stageKey, {
        onSuccess: (isAllowed) => (isAllowed ? create() : alertNotAllowCreateInfo()),
        onError: alertNotAllowCreateInfo,
      }),
  };
}
