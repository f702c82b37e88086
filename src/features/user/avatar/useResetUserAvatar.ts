import { resetAvatar } from '@/features/account';
import { useAlert } from '@/components/alerts';
import { useMutation } from '@/core/query';
import { i18nKeys } from '@/i18n';
import { getUserId, useSetAvatar } from './useSetAvatar';

/** Asks, and then returns the account to the default picture. */
export function useResetUserAvatar() {
  const alert = useAlert();
  const setAvatar = useSetAvatar();
  const { mutate, isLoading } = useMutation(async () => resetAvatar(getUserId()), {
    onSuccess: () => setAvatar(''),
  });
  const ask = () =>
    alert({
      title: i18nKeys.USER_RESET_AVATAR,
      message: i18nKeys.USER_RESET_AVATAR_CONFRIM,
      buttons: [
        { text: i18nKeys.QK_CANCEL, style: 'cancel' },
        { text: i18nKeys.QK_OK, onPress: () => mutate() },
      ],
    });
  return { resetAvatar: ask, isSaving: isLoading };
}
