import { useAlert } from '@/components/alerts';
import { RightComponent } from '@/components/ScreenHeader';
import type { CocKid } from '@/core/records/classes';
import { i18nKeys } from '@/i18n';
import { useAgreeAll } from '../mutations';

interface AgreeAllButtonProps {
  kids: readonly CocKid[];
  /** Nothing waits. */
  disabled: boolean;
}

export function AgreeAllButton({ kids, disabled }: AgreeAllButtonProps) {
  const alert = useAlert();
  const { mutate, isLoading } = useAgreeAll(kids);
  return (
    <RightComponent
      disabled={disabled}
      loading={isLoading}
      onPress={() =>
        alert({
          title: i18nKeys.LEAVE_UNCONFIRMED_AGREE_ALL_TITLE,
          message: i18nKeys.LEAVE_UNCONFIRMED_AGREE_ALL_BODY,
          buttons: [
            { text: i18nKeys.QK_CANCEL, style: 'cancel' },
            { text: i18nKeys.QK_BUTTON_CONFIRM, onPress: () => mutate() },
          ],
        })
      }
      title={i18nKeys.LEAVE_UNCONFIRMED_AGREE_ALL}
    />
  );
}
