import { Module, Operation } from '@/common/bizLog';
import { dateFormat } from '@/common/dates';
import { endsAsBegun, type LogEntry } from '@/core/query';

/** What was done, as the institution reads it. */
export const CommentLogOperation = {
  ReplyConfirm: '確認',
  ReplyUpdate: '編集',
  UpdateMemo: 'コメントの変更',
} as const;

type CommentLogOperation = (typeof CommentLogOperation)[keyof typeof CommentLogOperation];

export const getCommentLogContent = (operation: CommentLogOperation, kidName = '') => ({
  操作: operation,
  園児: kidName,
  受信日時: dateFormat(new Date(), 'yyyy/MM/dd HH:mm:ss'),
});

export const createLogEntry = (operation: CommentLogOperation, kidName?: string): LogEntry => ({
  module: Module.comment,
  operation: Operation.update,
  content: getCommentLogContent(operation, kidName),
  outcome: endsAsBegun,
});
