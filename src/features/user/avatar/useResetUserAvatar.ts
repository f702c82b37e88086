import { useConfirm } from '@/components/alerts';
import { useMutation } from '@/core/query';
import { resetAvatar } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { getUserId, useSetAvatar } from './useSetAvatar';

/** Asks, and then returns the account to the default picture. */
export function useResetUserAvatar() {
  const confirm = useConfirm(i18nKeys.USER_RESET_AVATAR, i18nKeys.USER_RESET_AVATAR_CONFRIM);
  const setAvatar = useSetAvatar();
  const { mutate, isLoading } = useMutation(async () => resetAvatar(getUserId()), {
    onSuccess: () => setAvatar(''),
  });
  return { resetAvatar: () => confirm(mutate), isSaving: isLoading };
}
