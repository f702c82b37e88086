import { AzureStorageModule } from '@/common/blobs';
import { isStoredSince } from '@/common/dates';
import { useLeaveScreen } from '@/core/navigation';
import { noCacheQueryKeys, useMutation, useSendOnce } from '@/core/query';
import { type TaskAttachment, useMixinAttachments } from '@/features/attachments';
import { addReply, deleteReply, editReply, get } from '../api';
import { listKeys } from '../cache';
import { convertContentToHtml } from '../taskText';
import type { TaskReplyRecord, TaskStaffRef } from '../types';

/** The board shows the task as it is now. */
const getRefreshes = (taskId: string) => [
  ...listKeys,
  noCacheQueryKeys.task.getTask.toKeyWithArgs(taskId),
];

type Reply = Pick<TaskReplyRecord, 'ReplyContent' | 'ReplyCreator'>;

/** Whether the new answer stands below the task since then. */
async function hasArrived(taskId: string, reply: Reply, since: number) {
  const task = await get(taskId);
  return (task?.Replies ?? []).some(
    ({ ReplyContent, ReplyCreator, ReplyLastModified }) =>
      isStoredSince(ReplyLastModified, since) &&
      ReplyCreator.StaffId === reply.ReplyCreator.StaffId &&
      ReplyContent === reply.ReplyContent,
  );
}

interface ReplyDraft {
  content: string;
  attachments: readonly TaskAttachment[];
  creator: TaskStaffRef;
}

interface ReplyPlace {
  taskId: string;
  /** Absent for a new reply. */
  replyId?: string;
  toStaff?: TaskStaffRef;
}

export function useSaveReply({ taskId, replyId, toStaff }: ReplyPlace) {
  const { leaveScreen } = useLeaveScreen();
  const sendOnce = useSendOnce();
  const { syncAndCopyAttachments } = useMixinAttachments({ module: AzureStorageModule.task });
  return useMutation(
    async ({ content, attachments, creator }: ReplyDraft) => {
      const edited = {
        ReplyAttachments: await syncAndCopyAttachments(attachments),
        ReplyContent: convertContentToHtml(content.trim()),
      };
      if (replyId) {
        await editReply(taskId, replyId, edited);
        return;
      }
      const reply = { ...edited, ReplyCreator: creator, ReferenceStaff: toStaff };
      await sendOnce(
        () => addReply(taskId, reply),
        (since) => hasArrived(taskId, reply, since),
      );
    },
    { refreshes: getRefreshes(taskId), onSuccess: leaveScreen },
  );
}

export function useDeleteReply(taskId: string, replyId = '') {
  const { leaveScreen } = useLeaveScreen();
  return useMutation(() => deleteReply(taskId, replyId), {
    refreshes: getRefreshes(taskId),
    onSuccess: leaveScreen,
  });
}
