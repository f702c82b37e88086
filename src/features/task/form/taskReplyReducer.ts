import { getNewValue, type NewValue } from '@/common/getNewValue';
import { createReducer } from '@/core/hooks';
import type { TaskAttachment } from '@/features/attachments';
import { getCompactContent } from '../taskText';
import type { TaskReplyRecord } from '../types';
import { keepChanges } from './refill';

export interface TaskReplyFormState {
  /** Files are on their way. */
  fileOperating: boolean;
  isChanged: boolean;
  selected: { replyContent: string; replyAttachments: TaskAttachment[] };
}

export const emptyReply: TaskReplyFormState = {
  fileOperating: false,
  isChanged: false,
  selected: { replyContent: '', replyAttachments: [] },
};

export const taskReplyActionConfig = {
  initTaskReplyDetail({ selected }: TaskReplyFormState, reply?: TaskReplyRecord) {
    if (!reply) return;
    selected.replyContent = getCompactContent(reply.ReplyContent);
    selected.replyAttachments = reply.ReplyAttachments;
  },
  setFileOperating(state: TaskReplyFormState, isOperating: boolean) {
    state.fileOperating = isOperating;
  },
  setContent({ selected }: TaskReplyFormState, content: NewValue<string>) {
    selected.replyContent = getNewValue(selected.replyContent, content);
  },
  setAttachments({ selected }: TaskReplyFormState, attachments: NewValue<TaskAttachment[]>) {
    selected.replyAttachments = getNewValue(selected.replyAttachments, attachments);
  },
};

const reduce = createReducer(taskReplyActionConfig);

export const taskReplyReducer = keepChanges(reduce);
