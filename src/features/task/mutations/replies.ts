import { AzureStorageModule } from '@/common/blobs';
import { useLeaveScreen } from '@/core/navigation';
import { useMutation } from '@/core/query';
import { type TaskAttachment, useMixinAttachments } from '@/features/attachments';
import { useInvalidateTaskDetailQueries, useInvalidateTaskListQueries } from '../cache';
import { add, deleteReply, edit } from '../replyApi';
import { convertContentToHtml } from '../taskText';
import type { TaskStaffRef } from '../types';

/** Until then the reply's screen has gone, and with it whoever would miss a reply that is deleted. */
const DETAIL_DELAY = 1000;

/** The reply's screen closes, and the board shows the task as it is now. */
function useEndOfReply(taskId: string) {
  const { leaveScreen } = useLeaveScreen();
  const invalidateLists = useInvalidateTaskListQueries();
  const invalidateDetail = useInvalidateTaskDetailQueries();
  return () => {
    leaveScreen();
    invalidateLists();
    setTimeout(() => invalidateDetail(taskId), DETAIL_DELAY);
  };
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
  const onSuccess = useEndOfReply(taskId);
  const { syncAndCopyAttachments } = useMixinAttachments({ module: AzureStorageModule.task });
  return useMutation(
    async ({ content, attachments, creator }: ReplyDraft) => {
      const reply = {
        ReplyAttachments: await syncAndCopyAttachments(attachments),
        ReplyContent: convertContentToHtml(content.trim()),
      };
      if (replyId) await edit(taskId, replyId, reply);
      else await add(taskId, { ...reply, ReplyCreator: creator, ReferenceStaff: toStaff });
    },
    { isSingle: true, onSuccess },
  );
}

export function useDeleteReply(taskId: string, replyId = '') {
  const onSuccess = useEndOfReply(taskId);
  return useMutation(() => deleteReply(taskId, replyId), { isSingle: true, onSuccess });
}
