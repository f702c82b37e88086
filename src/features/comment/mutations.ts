import { noCacheQueryKeys, queryKeys, useMutation, useQueryClient } from '@/core/query';
import {
  type CommentResponse,
  updateCommentMemo,
  updateCommentResponse,
} from '@/core/records/comments';
import type { ContextTeacher } from '@/core/teacher';
import { changeDetail, changeLists } from './cache';
import { CommentLogOperation, createLogEntry } from './operationLog';

interface Change {
  commentId: number;
  kidName?: string;
  /** Without blanks around it. */
  text: string;
  onDone: () => void;
}

interface ResponseChange extends Change {
  hasResponsed: boolean;
  /** Who answers. */
  teacher?: ContextTeacher;
}

/** Answers a comment, or changes its answer. Without a text the comment is only confirmed. */
export function useUpdateCommentReponse(change: ResponseChange) {
  const { commentId, hasResponsed, kidName, text, teacher, onDone } = change;
  const client = useQueryClient();
  const { mutate, isLoading } = useMutation(
    ({ response }: { response: CommentResponse; isFirst: boolean }) =>
      updateCommentResponse(commentId, response.text, response.creator),
    {
      isSingle: true,
      log: ({ isFirst }) =>
        createLogEntry(
          isFirst ? CommentLogOperation.ReplyConfirm : CommentLogOperation.ReplyUpdate,
          kidName,
        ),
      onSuccess(_, { response, isFirst }) {
        changeDetail(commentId, { response, ...(isFirst && { isResponse: 1 }) });
        if (isFirst) {
          // One less waits, which every list and count has to learn from the service.
          for (const node of [noCacheQueryKeys.comment.list, queryKeys.unhandleDataCount.home]) {
            void client.invalidateQueries({ queryKey: node.toKey() });
          }
        } else {
          changeLists(commentId, { response });
        }
        onDone();
      },
    },
  );
  return {
    isSaving: isLoading,
    changeResponse() {
      if (!teacher) return;
      const response = {
        created: new Date().toISOString(),
        creator: teacher.officialName || teacher.name || '',
        teacherId: teacher.id,
        // A single blank confirms.
        text: text || ' ',
      };
      mutate({ response, isFirst: !hasResponsed });
    },
  };
}

/** Changes the staff's own note; an empty one clears it. */
export function useUpdateCommentMemo({ commentId, kidName, text, onDone }: Change) {
  const { mutate, isLoading } = useMutation((memo: string) => updateCommentMemo(commentId, memo), {
    isSingle: true,
    log: () => createLogEntry(CommentLogOperation.UpdateMemo, kidName),
    onSuccess(_, memo) {
      changeDetail(commentId, { memo });
      changeLists(commentId, { memo });
      onDone();
    },
  });
  return { isSaving: isLoading, changeMemo: () => mutate(text) };
}
