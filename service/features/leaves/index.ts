import { workYearOf } from '../../data/dates.ts';
import { operation } from '../../operations.ts';
import { findOne, findOwn, newId, omit, pageOf, requireSame } from '../../records.ts';
import { instant, listOf, number, oneOf, optional, text, WrongRequest } from '../../shapes.ts';
import {
  checkReason,
  daysOf,
  isRepeated,
  leaveRecord,
  leaveSaveBody,
  overlaps,
  waitingLeaves,
} from './forms.ts';
import { createLeaves, historyEntry, type Leave, leaveAction, leaveStatus } from './records.ts';

const notFound = { success: false, msgKey: 'LEAVE_NOT_FOUND' };

export const records = { leaves: createLeaves };

export const operations = [
  operation('GET /api/communication/v4/leave/zt/:id', {
    answer: ({ data, institution, params }) => {
      const leave = findOne(data.leaves, params.id, institution);
      return { data: leave ? leaveRecord(data, leave) : null };
    },
  }),

  operation('POST /api/communication/v4/leave/zt/list', {
    body: {
      kidIds: listOf(number),
      sort: { property: oneOf('leaveStartDate', 'sendTime'), value: oneOf('asc', 'desc') },
      startDate: optional(instant),
      endDate: optional(instant),
      status: optional(oneOf(...Object.values(leaveStatus))),
      pageIndex: optional(number),
      pageSize: optional(number),
    },
    answer: ({ data, institution, body }) => {
      findOwn(data.kids, body.kidIds, institution);
      const { property, value } = body.sort;
      const { pageIndex = 0, pageSize } = body;
      const direction = value === 'asc' ? 1 : -1;
      const found = data.leaves
        .filter(({ kidId }) => body.kidIds.includes(kidId))
        .filter(({ status }) => body.status === undefined || status === body.status)
        .filter((leave) => overlaps(leave, body.startDate, body.endDate))
        .sort((a, b) => (a[property] < b[property] ? -direction : direction));
      const rows = pageSize ? pageOf(found, pageIndex, pageSize) : found;
      return { data: { rows: rows.map((leave) => leaveRecord(data, leave)) } };
    },
  }),

  operation('POST /api/communication/v4/leave/zt/unproc-count', {
    body: { kidIds: listOf(number) },
    answer: ({ data, body }) => ({ data: waitingLeaves(data, body.kidIds).length }),
  }),

  operation('POST /api/communication/v4/leave/zt/leave-flag', {
    body: { startDate: instant, endDate: instant, kidIds: listOf(number) },
    answer: ({ data, institution, body }) => {
      findOwn(data.kids, body.kidIds, institution);
      const found = data.leaves.filter(({ kidId }) => body.kidIds.includes(kidId));
      const days = (wanted: number) => {
        const all = found.filter(({ status }) => status === wanted).flatMap(daysOf);
        return [...new Set(all)].filter((day) => day >= body.startDate && day <= body.endDate);
      };
      const confirmedDateList = days(leaveStatus.confirmed);
      return { data: { confirmedDateList, unconfirmedDateList: days(leaveStatus.unconfirmed) } };
    },
  }),

  operation('POST /api/communication/v4/leave/zt', {
    body: leaveSaveBody,
    answer: ({ data, teacher, institution, now, body }) => {
      checkReason(body);
      requireSame(body.institutionId, institution);
      findOwn(data.kids, [body.kidId], institution);
      const content = omit(body, 'kidName', 'userName');
      const leave: Leave = {
        ...content,
        id: newId(data.leaves),
        sendTime: now.toISOString(),
        status: leaveStatus.unconfirmed,
        year: workYearOf(new Date(body.leaveStartDate)),
        history: [historyEntry(teacher, leaveAction.agent, now, body.userName)],
      };
      if (isRepeated(data, leave)) return { success: false, msgKey: 'LEAVE_REPEAT' };
      data.leaves.push(leave);
      return { success: true };
    },
  }),

  operation('PUT /api/communication/v4/leave/zt', {
    body: { id: number, ...leaveSaveBody },
    answer: ({ data, teacher, institution, now, body }) => {
      checkReason(body);
      const leave = findOne(data.leaves, body.id, institution);
      if (!leave) return notFound;
      const content = omit(body, 'kidName', 'userName');
      const changed: Leave = { ...omit(leave, 'reason'), ...content };
      if (isRepeated(data, changed)) return { success: false, msgKey: 'LEAVE_REPEAT' };
      leave.history.push(historyEntry(teacher, leaveAction.update, now, body.userName));
      Object.assign(leave, { reason: undefined }, changed);
      return { success: true };
    },
  }),

  operation('POST /api/communication/v4/leave/zt/approve/:id', {
    body: { leaveId: number, teacherName: text },
    answer: ({ data, teacher, institution, now, params, body }) => {
      if (body.leaveId !== params.id) throw new WrongRequest('body.leaveId is of another leave');
      const leave = findOne(data.leaves, params.id, institution);
      // The reason alone makes it a refusal.
      if (!leave) return { ...notFound, success: true };
      if (leave.status === leaveStatus.unconfirmed) {
        leave.status = leaveStatus.confirmed;
        leave.history.push(historyEntry(teacher, leaveAction.agree, now, body.teacherName));
      }
      return { success: true };
    },
  }),

  operation('POST /api/communication/v4/leave/zt/approve', {
    body: { kidIds: listOf(number), teacherName: text },
    answer: ({ data, teacher, institution, now, body }) => {
      findOwn(data.kids, body.kidIds, institution);
      for (const leave of waitingLeaves(data, body.kidIds)) {
        leave.status = leaveStatus.confirmed;
        leave.history.push(historyEntry(teacher, leaveAction.agree, now, body.teacherName));
      }
      return { success: true };
    },
  }),

  operation('DELETE /api/communication/v4/leave/:id', {
    answer: ({ data, institution, params }) => {
      const leave = findOne(data.leaves, params.id, institution);
      data.leaves = data.leaves.filter((other) => other !== leave);
      return leave ? { success: true } : notFound;
    },
  }),

  operation('PUT /api/communication/v4/leave/append-history/:id', {
    body: { actionUser: text, action: oneOf(...Object.values(leaveAction)) },
    answer: ({ data, teacher, institution, now, params, body }) => {
      const leave = findOne(data.leaves, params.id, institution);
      leave?.history.push(historyEntry(teacher, body.action, now, body.actionUser));
      return leave ? { success: true } : notFound;
    },
  }),
];
