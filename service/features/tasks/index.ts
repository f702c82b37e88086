import type { NurseryData } from '../../data/index.ts';
import { operation } from '../../operations.ts';
import { findOwn, ofInstitution, omit, pageOf } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { flag, listOf, oneOf, optional, type Shaped, text } from '../../shapes.ts';
import {
  changedTask,
  filter,
  listQuery,
  newTask,
  paragraphs,
  staffRef,
  storedFiles,
} from './forms.ts';
import { createActivities, createTasks, objectId, type Task, toTarget } from './records.ts';

type Query = Shaped<typeof listQuery>;
type Wanted = Pick<Query, 'taskType'> & Partial<Omit<Query, 'page' | 'limit' | 'mode'>>;

interface Visit {
  data: NurseryData;
  institution: { id: number };
  teacher: { id: number };
}

const entryOf = ({ TargetByStaff }: Task, { id }: { id: number }) =>
  TargetByStaff.find(({ StaffId }) => StaffId === id);

/** The tasks that the teacher has received or sent, with the pinned ones before the others. */
function findTasks({ data, institution, teacher }: Visit, wanted: Wanted, now: Date) {
  const isWanted = (task: Task) => {
    const entry = entryOf(task, teacher);
    const isMine = wanted.taskType === 0 ? entry : task.Creator.StaffId === teacher.id;
    const { autoCreate = 0, creatorId, keyword = '', readStatus, doneStatus, isFavorite } = wanted;
    return (
      isMine &&
      (autoCreate === 0 || task.isAutoCreate === (autoCreate === 2)) &&
      (creatorId === undefined || task.Creator.StaffId === creatorId) &&
      task.Content.includes(keyword) &&
      (readStatus === undefined || Boolean(entry?.LastReadTime) === readStatus) &&
      (doneStatus === undefined || Boolean(entry?.DoneTime) === doneStatus) &&
      (isFavorite === undefined || entry?.isFavorite === isFavorite)
    );
  };
  const isOnTop = ({ isTop, topExpiredDate }: Task) =>
    isTop === true && (topExpiredDate ?? '') > now.toISOString();
  return ofInstitution(data.tasks, institution)
    .filter(isWanted)
    .sort((a, b) => Number(isOnTop(b)) - Number(isOnTop(a)) || (a.Created < b.Created ? 1 : -1));
}

function requireTask({ data, institution }: Visit, taskId: string) {
  const task = ofInstitution(data.tasks, institution).find(({ _id }) => _id === taskId);
  return task ?? refuse('QK_DATA_NOT_EXIST', 400);
}

/** Nobody changes what a colleague has written. */
function requireOwn(visit: Visit, taskId: string) {
  const task = requireTask(visit, taskId);
  return task.Creator.StaffId === visit.teacher.id ? task : refuse('QK_NO_PERMISSION', 403);
}

function requireReply(visit: Visit, taskId: string, replyId: string) {
  const task = requireTask(visit, taskId);
  const reply = task.Replies.find(({ _id }) => _id === replyId);
  return { task, reply: reply ?? refuse('QK_DATA_NOT_EXIST', 400) };
}

function newObjectId({ tasks }: NurseryData) {
  const ids = tasks.flatMap(({ _id, Replies }) => [_id, ...Replies.map((reply) => reply._id)]);
  return objectId(Math.max(...ids.map((id) => Number.parseInt(id.slice(4), 16)), 0) + 1);
}

const path = '/api/communication/v4/task/zt';
const task = ':taskId{5eed[0-9a-f]+}';
const reply = ':replyId{5eed[0-9a-f]+}';

export const records = { tasks: createTasks, activities: createActivities };

export const operations = [
  operation(`GET ${path}/unread/count`, {
    answer: (visit) => ({
      data: findTasks(visit, { taskType: 0, readStatus: false }, visit.now).length,
    }),
  }),

  operation(`POST ${path}/list`, {
    body: listQuery,
    answer: ({ body: { page, limit, ...wanted }, now, ...visit }) => {
      const found = pageOf(findTasks(visit, wanted, now), page, limit);
      return { data: found.map((record) => omit(record, 'institutionId')) };
    },
  }),

  operation(`GET ${path}/${task}`, {
    answer: ({ data, institution, params }) => {
      const found = ofInstitution(data.tasks, institution).find(({ _id }) => _id === params.taskId);
      return { data: found ? omit(found, 'institutionId') : null };
    },
  }),

  operation(`POST ${path}`, {
    body: newTask,
    answer: ({ data, institution, body, now }) => {
      findOwn(
        data.teachers,
        body.TargetByStaff.map(({ StaffId }) => StaffId),
        institution,
      );
      const { RelatedItem, extra, TargetByStaff, ...rest } = body;
      data.tasks.push({
        ...rest,
        _id: newObjectId(data),
        institutionId: institution.id,
        Created: now.toISOString(),
        TargetByStaff: TargetByStaff.map(toTarget),
        Replies: [],
        RelatedItem: RelatedItem ?? undefined,
        extra: extra ?? undefined,
      });
      return { success: true };
    },
  }),

  operation(`PUT ${path}`, {
    body: changedTask,
    answer: ({ body, ...visit }) => {
      const { TargetByStaff, ...changes } = body;
      const changed = requireOwn(visit, body._id);
      Object.assign(changed, changes);
      changed.topExpiredDate = changes.topExpiredDate;
      changed.TargetByStaff = TargetByStaff.map(
        (target) => entryOf(changed, { id: target.StaffId }) ?? toTarget(target),
      );
      return { success: true };
    },
  }),

  operation(`DELETE ${path}/${task}`, {
    answer: ({ params, ...visit }) => {
      const deleted = requireOwn(visit, params.taskId);
      visit.data.tasks = visit.data.tasks.filter((other) => other !== deleted);
      return { success: true };
    },
  }),

  operation(`PUT ${path}/done`, {
    body: { taskId: text, isDone: flag },
    answer: ({ body, now, ...visit }) => {
      const entry = entryOf(requireTask(visit, body.taskId), visit.teacher);
      if (entry) entry.DoneTime = body.isDone ? now.toISOString() : null;
      return { success: true };
    },
  }),

  operation(`PUT ${path}/mark-read`, {
    body: { taskIdList: listOf(text), device: oneOf('MOBILE') },
    answer: ({ body, now, ...visit }) => {
      for (const taskId of body.taskIdList) {
        const entry = entryOf(requireTask(visit, taskId), visit.teacher);
        if (entry) entry.LastReadTime ??= now.toISOString();
      }
      return { success: true };
    },
  }),

  operation(`PUT ${path}/mark-read-batch`, {
    body: { ...filter, taskType: oneOf(0) },
    answer: ({ body, now, ...visit }) => {
      for (const found of findTasks(visit, { ...body, readStatus: false }, now)) {
        const entry = entryOf(found, visit.teacher);
        if (entry) entry.LastReadTime = now.toISOString();
      }
      return { success: true };
    },
  }),

  operation(`POST ${path}/${task}/favorite/:isFavorite{true|false}`, {
    answer: ({ params, ...visit }) => {
      const entry = entryOf(requireTask(visit, params.taskId), visit.teacher);
      if (entry) entry.isFavorite = params.isFavorite === 'true';
      return { success: true };
    },
  }),

  operation(`POST ${path}/send-mail`, {
    body: { emailList: listOf(text), content: paragraphs, schoolName: text },
    answer: ({ body, sendMail }) => {
      for (const to of body.emailList) {
        sendMail({ to, subject: `${body.schoolName} 業務ボード`, text: body.content, link: '' });
      }
      return { success: true };
    },
  }),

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

  operation('GET /api/sns/v3/snn/activity/preview/:activityId{.+}', {
    query: { pp: oneOf('preview') },
    answer: ({ data, params }) => ({
      data: data.activities.find(({ _id }) => _id === params.activityId) ?? {},
    }),
  }),
];
