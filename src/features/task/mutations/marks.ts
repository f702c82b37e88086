import { Refusal } from '@/core/http';
import { PAGE_SIZE, queryKeys, useMutation } from '@/core/query';
import { i18nKeys } from '@/i18n';
import { getList, markAsDone, markAsRead, markAsReadInBatches, setFavorite } from '../api';
import { listKeys, useSetTaskQueryData } from '../cache';
import { getEntry, isUnRead } from '../taskState';
import type { TaskListQuery, TaskRecord, TaskTargetStaff } from '../types';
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

interface ListMark {
  /** How the service is asked for the list, and what it had shown when the user was asked. */
  filter: Omit<TaskListQuery, 'page' | 'limit'>;
  shown: readonly TaskRecord[];
}

/** Marks all that a list finds, unless a task has come in since the user was asked. */
export function useMarkAsReadInBatches() {
  const me = useMe();
  return useMutation(
    async ({ filter, shown }: ListMark) => {
      const newest = await getList({ ...filter, page: 0, limit: PAGE_SIZE.task });
      // An older one may have moved up from where the list was not loaded yet.
      const received = shown.filter(({ TargetByStaff }) => getEntry(TargetByStaff, me));
      const isNew = (task: TaskRecord) =>
        isUnRead(task, me) && received.every(({ Created }) => Created < task.Created);
      if (newest.some(isNew)) throw new Refusal({ msgKey: i18nKeys.QK_NEW_SINCE_ASKED });
      const { readStatus: _, ...query } = filter;
      await markAsReadInBatches(query);
    },
    { refreshes: listKeys },
  );
}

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
