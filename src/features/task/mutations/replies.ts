import { AzureStorageModule } from '@/common/blobs';
import { useLeaveScreen } from '@/core/navigation';
import { noCacheQueryKeys, useMutation } from '@/core/query';
import { type TaskAttachment, useMixinAttachments } from '@/features/attachments';
import { addReply, deleteReply, editReply } from '../api';
import { listKeys } from '../cache';
import { convertContentToHtml } from '../taskText';
import type { TaskStaffRef } from '../types';

/** The board shows the task as it is now. */
const getRefreshes = (taskId: string) => [
  ...listKeys,
  noCacheQueryKeys.task.getTask.toKeyWithArgs(taskId),
];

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
  const { syncAndCopyAttachments } = useMixinAttachments({ module: AzureStorageModule.task });
  return useMutation(
    async ({ content, attachments, creator }: ReplyDraft) => {
      const reply = {
        ReplyAttachments: await syncAndCopyAttachments(attachments),
        ReplyContent: convertContentToHtml(content.trim()),
      };
      if (replyId) await editReply(taskId, replyId, reply);
      else await addReply(taskId, { ...reply, ReplyCreator: creator, ReferenceStaff: toStaff });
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
