import { service } from '@/core/http';
import type { TaskReplyRecord } from './types';

const communication = service('communicationV2');

type ReplyBody = Pick<TaskReplyRecord, 'ReplyAttachments' | 'ReplyContent'>;
type NewReply = ReplyBody & Pick<TaskReplyRecord, 'ReplyCreator' | 'ReferenceStaff'>;

const pathOf = (taskId: string, replyId?: string) =>
  ['task/zt', encodeURIComponent(taskId), 'replies', replyId && encodeURIComponent(replyId)]
    .filter((part) => part !== undefined)
    .join('/');

export const add = (taskId: string, reply: NewReply) => communication.post(pathOf(taskId), reply);

export const edit = (taskId: string, replyId: string, reply: ReplyBody) =>
  communication.put(pathOf(taskId, replyId), reply);

export const deleteReply = (taskId: string, replyId: string) =>
  communication.delete(pathOf(taskId, replyId));
