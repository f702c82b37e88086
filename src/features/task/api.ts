import { service } from '@/core/http';
import { store } from '@/core/store';
import type {
  ActivityPreview,
  TaskBatchReadQuery,
  TaskCreateBody,
  TaskEditBody,
  TaskListQuery,
  TaskRecord,
  TaskReplyRecord,
} from './types';

const communication = service('communicationV2');
const sns = service('sns');

const pathOf = (taskId: string) => `task/zt/${encodeURIComponent(taskId)}`;

/** Colleagues would get a task, an answer or a mail a second time. */
const once = { once: true };

export const add = (task: TaskCreateBody) =>
  communication.post('task/zt', { ...task, TargetType: 'staff' }, once);

export const edit = (task: TaskEditBody) => communication.put('task/zt', task);

/** Null when the task does not exist any more. */
export const get = (taskId: string) => communication.get<TaskRecord | null>(pathOf(taskId));

export const deleteTask = (taskId: string) => communication.delete(pathOf(taskId));

export const getList = (query: TaskListQuery) =>
  communication.search<TaskRecord[]>('task/zt/list', { ...query, mode: 0 });

export const markAsDone = (taskId: string, isDone: boolean) =>
  communication.put('task/zt/done', { taskId, isDone });

export const markAsRead = (taskIdList: string[]) =>
  communication.put('task/zt/mark-read', { taskIdList, device: 'MOBILE' });

/** Marks every task that the filter finds. */
export const markAsReadInBatches = (query: TaskBatchReadQuery) =>
  communication.put('task/zt/mark-read-batch', query);

interface TaskMail {
  staffEmail: (string | null | undefined)[];
  /** HTML. */
  content: string;
}

export const sendTaskMail = ({ staffEmail, content }: TaskMail) =>
  communication.post(
    'task/zt/send-mail',
    {
      emailList: staffEmail.filter(Boolean),
      content,
      schoolName: store.getState().auth.institution?.shortName,
    },
    once,
  );

export const setFavorite = (taskId: string, isFavorite: boolean) =>
  communication.post(`${pathOf(taskId)}/favorite/${isFavorite}`);

type ReplyBody = Pick<TaskReplyRecord, 'ReplyAttachments' | 'ReplyContent'>;
type NewReply = ReplyBody & Pick<TaskReplyRecord, 'ReplyCreator' | 'ReferenceStaff'>;

const repliesOf = (taskId: string) => `${pathOf(taskId)}/replies`;
const replyOf = (taskId: string, replyId: string) =>
  `${repliesOf(taskId)}/${encodeURIComponent(replyId)}`;

export const addReply = (taskId: string, reply: NewReply) =>
  communication.post(repliesOf(taskId), reply, once);

export const editReply = (taskId: string, replyId: string, reply: ReplyBody) =>
  communication.put(replyOf(taskId, replyId), reply);

export const deleteReply = (taskId: string, replyId: string) =>
  communication.delete(replyOf(taskId, replyId));

export const getActivity = (activityId: string) =>
  sns.get<ActivityPreview | null>(`snn/activity/preview/${encodeURIComponent(activityId)}`, {
    params: { pp: 'preview' },
  });
