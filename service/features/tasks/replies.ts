import { operation } from '../../operations.ts';
import { refuse } from '../../refusals.ts';
import { optional } from '../../shapes.ts';
import { paragraphs, staffRef, storedFiles } from './forms.ts';
import { newObjectId, path, requireTask, task, type Visit } from './lookups.ts';

const reply = ':replyId{5eed[0-9a-f]+}';

function requireReply(visit: Visit, taskId: string, replyId: string) {
  const task = requireTask(visit, taskId);
  const reply = task.Replies.find(({ _id }) => _id === replyId);
  return { task, reply: reply ?? refuse('QK_DATA_NOT_EXIST', 400) };
}

export const replyOperations = [
  operation(`POST ${path}/${task}/replies`, {
    body: {
      ReferenceStaff: optional(staffRef),
      ReplyAttachments: storedFiles,
      ReplyContent: paragraphs,
      ReplyCreator: staffRef,
    },
    answer: ({ params, body, now, ...visit }) => {
      requireTask(visit, params.taskId).Replies.push({
        ...body,
        _id: newObjectId(visit.data),
        ReplyLastModified: now.toISOString(),
      });
      return { success: true };
    },
  }),

  operation(`PUT ${path}/${task}/replies/${reply}`, {
    body: { ReplyAttachments: storedFiles, ReplyContent: paragraphs },
    answer: ({ params, body, now, ...visit }) => {
      const { reply: changed } = requireReply(visit, params.taskId, params.replyId);
      Object.assign(changed, body, { ReplyLastModified: now.toISOString() });
      return { success: true };
    },
  }),

  operation(`DELETE ${path}/${task}/replies/${reply}`, {
    answer: ({ params, ...visit }) => {
      const found = requireReply(visit, params.taskId, params.replyId);
      found.task.Replies = found.task.Replies.filter((other) => other !== found.reply);
      return { success: true };
    },
  }),
];
