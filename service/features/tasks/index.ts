import { operation } from '../../operations.ts';
import { findOwn, ofInstitution, omit, pageOf } from '../../records.ts';
import { flag, listOf, oneOf, text } from '../../shapes.ts';
import { changedTask, filter, listQuery, newTask, paragraphs } from './forms.ts';
import { entryOf, findTasks, newObjectId, path, requireOwn, requireTask, task } from './lookups.ts';
import { createActivities, createTasks, toTarget } from './records.ts';
import { replyOperations } from './replies.ts';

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

  ...replyOperations,

  operation('GET /api/sns/v3/snn/activity/preview/:activityId{.+}', {
    query: { pp: oneOf('preview') },
    answer: ({ data, params }) => ({
      data: data.activities.find(({ _id }) => _id === params.activityId) ?? {},
    }),
  }),
];
