import { useConfirm } from '@/components/alerts';
import { RightComponent } from '@/components/ScreenHeader';
import type { CocKid } from '@/core/records/classes';
import type { LeaveRecord } from '@/core/records/leave';
import { i18nKeys } from '@/i18n';
import { useAgreeAll } from '../mutations';

interface AgreeAllButtonProps {
  kids: readonly CocKid[];
  /** What waits, as far as the list shows it. */
  leaves: readonly LeaveRecord[];
}

export function AgreeAllButton({ kids, leaves }: AgreeAllButtonProps) {
  const confirm = useConfirm(
    i18nKeys.LEAVE_UNCONFIRMED_AGREE_ALL_TITLE,
    i18nKeys.LEAVE_UNCONFIRMED_AGREE_ALL_BODY,
  );
  const { mutate, isLoading } = useAgreeAll(kids);
  return (
    <RightComponent
      disabled={leaves.length === 0}
      loading={isLoading}
      onPress={() => confirm(() => mutate(leaves))}
      title={i18nKeys.LEAVE_UNCONFIRMED_AGREE_ALL}
    />
  );
}
