import { queryKeys, useMutation } from '@/core/query';
import { markAsDone, markAsRead, markAsReadInBatches, setFavorite } from '../api';
import { listKeys, useSetTaskQueryData } from '../cache';
import { getEntry, isUnRead } from '../taskState';
import type { TaskRecord, TaskTargetStaff } from '../types';
import { useMe } from '../useMe';

/** Changes what the tasks in sight say of the teacher; nothing where the teacher is no addressee. */
function useChangeOwnEntry() {
  const me = useMe();
  const setTaskQueryData = useSetTaskQueryData();
  return (taskIds: readonly string[], members: Partial<TaskTargetStaff>) =>
    setTaskQueryData({
      taskIds,
      updater: ({ TargetByStaff }) =>
        void Object.assign(getEntry(TargetByStaff, me) ?? {}, members),
    });
}

export const useMarkAsReadInBatches = () =>
  useMutation(markAsReadInBatches, { refreshes: listKeys });

export function useMarkAsRead() {
  const changeOwnEntry = useChangeOwnEntry();
  return useMutation(markAsRead, {
    isParallel: true,
    refreshes: [queryKeys.unhandleDataCount.task.toKey()],
    onSuccess: (_, taskIds) => changeOwnEntry(taskIds, { LastReadTime: new Date().toISOString() }),
  });
}

export function useMarkAsDone({ task }: { task: TaskRecord }) {
  const me = useMe();
  const changeOwnEntry = useChangeOwnEntry();
  const { mutate: markTaskAsRead } = useMarkAsRead();
  return useMutation(
    (isDone: boolean) => {
      if (isUnRead(task, me)) markTaskAsRead([task._id]);
      return markAsDone(task._id, isDone);
    },
    {
      isParallel: true,
      onSuccess: (_, isDone) =>
        changeOwnEntry([task._id], { DoneTime: isDone ? new Date().toISOString() : null }),
    },
  );
}

interface FavoriteChange {
  taskId: string;
  isFavorite: boolean;
}

export function useSetFavorite() {
  const changeOwnEntry = useChangeOwnEntry();
  return useMutation(({ taskId, isFavorite }: FavoriteChange) => setFavorite(taskId, isFavorite), {
    onSuccess: (_, { taskId, isFavorite }) => changeOwnEntry([taskId], { isFavorite }),
  });
}
