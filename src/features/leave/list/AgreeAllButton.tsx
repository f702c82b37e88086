import { useConfirm } from '@/components/alerts';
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
  const confirm = useConfirm(
    i18nKeys.LEAVE_UNCONFIRMED_AGREE_ALL_TITLE,
    i18nKeys.LEAVE_UNCONFIRMED_AGREE_ALL_BODY,
  );
  const { mutate, isLoading } = useAgreeAll(kids);
  return (
    <RightComponent
      disabled={disabled}
      loading={isLoading}
      onPress={() => confirm(mutate)}
      title={i18nKeys.LEAVE_UNCONFIRMED_AGREE_ALL}
    />
  );
}
