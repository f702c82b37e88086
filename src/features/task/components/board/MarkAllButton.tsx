import { useConfirm } from '@/components/alerts';
import { HeaderIcon } from '@/components/ScreenHeader';
import { i18nKeys } from '@/i18n';
import { getShownTasks } from '../../cache';
import { useMarkAsReadInBatches } from '../../mutations/marks';
import type { TaskStatusFilter } from '../../tabs';
import { getCreator } from '../../taskState';
import { TaskType } from '../../types';

interface MarkAllButtonProps {
  /** What is listed, and so what will be marked. */
  fromId: number;
  status: TaskStatusFilter;
}

export function MarkAllButton({ fromId, status }: MarkAllButtonProps) {
  const confirm = useConfirm(i18nKeys.TASK_UNREAD_AGREE_ALL, i18nKeys.TASK_UNREAD_AGREE_ALL_MSG);
  const { mutate, isLoading } = useMarkAsReadInBatches();
  const taskType = TaskType.In;
  const filter = { taskType, ...getCreator({ taskType, fromId }), ...status.query };
  function ask() {
    const shown = getShownTasks();
    confirm(() => mutate({ filter, shown }));
  }
  return (
    <HeaderIcon
      accessibilityLabel={i18nKeys.TASK_UNREAD_AGREE_ALL}
      disabled={status.value === 'read'}
      loading={isLoading}
      name="zt-have-read"
      onPress={ask}
    />
  );
}
