/*
 * Answers the app's requests about the operator's messages, ending system support, mute settings,
 * help questions and a help token. The three message answers pass through checkReader before they
 * read data.messages, and isUnread decides there what still counts as new. The two mute answers
 * share data.mutes, which the POST alone changes. The other answers are put together from fixed
 * lists, the body or the teacher's id, and keep no state.
 */
import type { NurseryData } from '../../data/index.ts';
import { operation } from '../../operations.ts';
import { pick } from '../../records.ts';
import { day, json, number, oneOf, optional, text, WrongRequest } from '../../shapes.ts';
import { createMessages, expirationNotices, questions } from './records.ts';

/**
 * Shared by the three message queries. The ids must come out as numbers, because checkReader
 * compares them with === to those of the teacher.
 */
const reader = {
  target: oneOf('admin', 'teacher'),
  userId: json(number),
  institutionId: json(number),
  client: json(oneOf(0, 1)),
};

const isUnread = (message: NurseryData['messages'][number], teacherId: number) =>
  !message.isOld && !message.readBy.includes(teacherId);

interface Call {
  teacher: { id: number; institutionId: number; type: number };
  query: { target: string; userId: number; institutionId: number };
}

/**
 * Throws unless the query names the very teacher who asks. For a teacher of type 1 with id 7 in
 * institution 3 it must say admin, 7 and 3; the target teacher would be turned away.
 */
function checkReader({ teacher, query }: Call) {
  const target = teacher.type === 1 ? 'admin' : 'teacher';
  const { id: userId, institutionId } = teacher;
  const isRight =
    query.target === target && query.userId === userId && query.institutionId === institutionId;
  if (isRight) return;
  throw new WrongRequest(`query should name ${target} ${userId} of ${institutionId}`);
}

const muteable = { leave: oneOf(0, 1), message: oneOf(0, 1), task: oneOf(0, 1), chat: oneOf(0, 1) };

export const records = {
  messages: createMessages,
  /** By teacher id: which categories come without sound. */
  mutes: () => ({}) as Record<number, Record<string, number | undefined> | undefined>,
};

export const operations = [
  operation('GET /api/communication/v3/message/getMessage', {
    query: reader,
    answer: (call) => {
      checkReader(call);
      const { data, teacher } = call;
      // At most one message, the first that is not old. This relies on the list being ordered from
      // new to old.
      const current = data.messages.filter(({ isOld }) => !isOld).slice(0, 1);
      const sm = current.map((message) => pick(message, '_id', 'title', 'startDate'));
      // An unread message gets no entry at all, so an empty smsDetail means that the message in sm
      // is still unread.
      const read = current.filter((message) => !isUnread(message, teacher.id));
      return { sm, smsDetail: read.map(({ _id }) => ({ _id, isRead: true })) };
    },
  }),

  operation('GET /api/communication/v3/message/count', {
    query: reader,
    answer: (call) => {
      checkReader(call);
      const { data, teacher } = call;
      return { count: data.messages.filter((message) => isUnread(message, teacher.id)).length };
    },
  }),

  operation('GET /api/communication/v3/message', {
    query: { ...reader, page: json(number), limit: json(number) },
    answer: (call) => {
      checkReader(call);
      const { data, teacher, query } = call;
      // Pages count from 0: page 2 with a limit of 10 starts at 20 and stops before 30. A page
      // past the end gives an empty list.
      const start = query.page * query.limit;
      const sm = data.messages.slice(start, start + query.limit).map(({ readBy, ...message }) => ({
        ...message,
        readDetail: readBy.includes(teacher.id) ? { isRead: true } : undefined,
      }));
      return { sm };
    },
  }),

  operation('POST /api/teaching/v4/systemExpirationNotice/getNotice', {
    body: { readDate: day, nowDate: day, system: oneOf('android', 'ios', 'web'), systemVs: text },
    answer: ({ body }) => ({
      data: {
        rows: expirationNotices
          .filter(({ system, version }) => {
            // The leading number counts, so '14.8' on ios is below 15 and gets the notice, while
            // '15.1' does not. Text without a number becomes NaN, which is below nothing and gives
            // no rows.
            return system === body.system && Number.parseFloat(body.systemVs) < version;
          })
          .map((notice) => pick(notice, 'name', 'content')),
      },
    }),
  }),

  operation('GET /api/teaching/v3/teacher/mute/notifications', {
    answer: ({ data, teacher }) => ({ mute: data.mutes[teacher.id] }),
  }),

  operation('POST /api/teaching/v3/teacher/mute/notifications', {
    body: Object.fromEntries(
      Object.entries(muteable).map(([category, value]) => [category, optional(value)]),
    ),
    answer: ({ data, teacher, body }) => {
      if (Object.keys(body).length !== 1) throw new WrongRequest('body should name one category');
      // Merges, so the other categories stay: { leave: 1 } followed by { chat: 0 } gives both.
      // Before a teacher's first change the entry is undefined, which spreads to nothing.
      data.mutes[teacher.id] = { ...data.mutes[teacher.id], ...body };
      return { success: true };
    },
  }),

  operation('GET /api/teaching/v4/AppQA/list', { answer: () => ({ data: questions }) }),

  operation('POST /api/worker/v4/zendesk/sso-token', {
    answer: ({ teacher }) => ({ data: { subdomain: 'help', token: `help-${teacher.id}` } }),
  }),
];
