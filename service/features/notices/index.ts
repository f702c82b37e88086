/*
 * Answers the requests around notices: listing, reading, writing, changing, deleting, receivers,
 * labels and templates. Lists and details go through findVisible, which also sends what is due,
 * while changes look the notice up in data.notices directly. Writing runs accept, then seal, and
 * answers with the same success for new and changed notices. The rest of the argument, gathered as
 * visit, is what those helpers take.
 */
import type { NoticeReceiver } from '@/features/notice/types';
import { may } from '../../data/rights.ts';
import { operation } from '../../operations.ts';
import { findOne, newId, ofInstitution, omit, pageOf } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { either, listOf, number, oneOf, optional, text } from '../../shapes.ts';
import { accept, seal } from './accept.ts';
import { findVisible, isSealed, toRecord, toSummary } from './answers.ts';
import { changedNotice, listQuery, newNotice } from './forms.ts';
import {
  createNoticeLabels,
  createNotices,
  createNoticeTemplates,
  type Notice,
} from './records.ts';

const path = '/api/communication/v4';

/** A success with a reason beside it, which is none of those that refuse. */
const taken = { success: true, msgKey: 'NOTICE_SAVED' };

export const records = {
  notices: createNotices,
  noticeLabels: createNoticeLabels,
  noticeTemplates: createNoticeTemplates,
};

export const operations = [
  operation(`POST ${path}/notice/zt/list`, {
    body: listQuery,
    answer: ({ body, ...visit }) => {
      const { status, sort, pageNum, pageSize } = body;
      // The two kinds of query are told apart by the presence of keyword. An empty keyword is
      // contained in every text and so finds everything.
      const isFound = ({ title, content, receiverClass, receiverStudent }: Notice) => {
        if ('keyword' in body) return `${title} ${content}`.includes(body.keyword);
        const { classIds, clubIds, kidIds } = body;
        // No choice at all means no filter. Otherwise one match among classes, clubs or kids is
        // enough.
        if ([...classIds, ...clubIds, ...kidIds].length === 0) return true;
        const { normalList, interestList } = receiverClass.classList;
        return (
          normalList.some(({ classId }) => classIds.includes(classId)) ||
          interestList.some(({ classId }) => clubIds.includes(classId)) ||
          receiverStudent.some(({ kidId }) => kidIds.includes(kidId))
        );
      };
      // A draft without a sendTime counts as the empty text, which comes before every time: first
      // in asc, last in desc.
      const timeOf = (notice: Notice) => notice[sort.property] ?? '';
      const found = findVisible(visit)
        .filter((notice) => notice.status === status && isFound(notice))
        .sort((a, b) => (timeOf(a) < timeOf(b) ? -1 : 1) * (sort.value === 'asc' ? 1 : -1));
      return {
        data: pageOf(found, pageNum, pageSize).map((notice) => toSummary(notice, visit.now)),
      };
    },
  }),

  operation(`GET ${path}/notice/zt/:id`, {
    answer: ({ params, ...visit }) => {
      // Searching the visible notices makes one that the teacher may not see look like one that
      // does not exist. It also sends a due notice before it is shown.
      const notice = findVisible(visit).find(({ id }) => id === params.id);
      if (!notice) refuse('NOTICE_NOT_EXISTS');
      return { data: toRecord(notice, visit.data, visit.now) };
    },
  }),

  operation(`POST ${path}/notice/zt`, {
    body: newNotice,
    answer: ({ body, ...visit }) => {
      const { data, institution, now } = visit;
      // accept throws before anything is added. The seals start empty because planning them needs
      // the id given here.
      const notice: Notice = {
        ...accept(body, visit),
        id: newId(data.notices),
        institutionId: institution.id,
        createTime: now.toISOString(),
        seals: {},
      };
      seal(notice, now);
      data.notices.push(notice);
      return taken;
    },
  }),

  operation(`PUT ${path}/notice/zt`, {
    body: changedNotice,
    answer: ({ body: { id, ...body }, ...visit }) => {
      const notice = findOne(visit.data.notices, id, visit.institution);
      if (!notice) refuse('NOTICE_NOT_EXISTS');
      // A sent notice can no longer be changed; only drafts and waiting ones get past this line.
      if (notice.status === 1) refuse('NOTICE_STATUS_INVALID');
      // accept is evaluated before the assignment, so a refusal leaves the notice as it was. The
      // id, institutionId and createTime stay, since accept does not return them. Clearing isStuck
      // lets sendDue take the notice again.
      Object.assign(notice, accept(body, visit), { isStuck: false });
      seal(notice, visit.now);
      return taken;
    },
  }),

  operation(`DELETE ${path}/notice/zt/:id`, {
    answer: ({ params, ...visit }) => {
      const { data, institution, teacher } = visit;
      const notice = findOne(data.notices, params.id, institution);
      // False for a missing notice, which is therefore refused unless the teacher may manage
      // notices. For a manager the filter then removes nothing and the answer is still a success.
      const isOwn = notice?.sender.teacherId === teacher.id && may(teacher, '園のお知らせ_作成');
      if (!may(teacher, '園のお知らせ_管理') && !isOwn) refuse('QK_NO_PERMISSION', 403);
      data.notices = data.notices.filter((other) => other !== notice);
      return { success: true };
    },
  }),

  operation(`POST ${path}/notice/zt/receive-list`, {
    body: { noticeId: number },
    answer: ({ data, institution, body, now }) => {
      const notice = findOne(data.notices, body.noticeId, institution);
      // Names and avatars come from the kids as they are now, not from what was written into the
      // notice. A kid who is gone leaves these fields undefined but keeps its row; a missing
      // notice gives an empty list.
      const rows = notice?.receiverStudent.map(({ kidId }): NoticeReceiver => {
        const kid = data.kids.find(({ id }) => id === kidId);
        return {
          kidId,
          kidName: kid?.name,
          nickName: kid?.nickName,
          kidAvatar: kid?.avatar,
          gender: kid?.gender,
          isSeal: isSealed(notice, kidId, now),
        };
      });
      return { data: rows ?? [] };
    },
  }),

  operation(`GET ${path}/notice/overdue-schedule-notice-ids`, {
    // A notice gets here only when it is still waiting and marked as stuck, as findVisible has
    // just sent the others that are due.
    answer: (visit) => ({
      data: findVisible(visit)
        .filter(({ status, isStuck }) => status === 2 && isStuck)
        .map(({ id }) => id),
    }),
  }),

  operation(`POST ${path}/notice-label/zt/list`, {
    body: {},
    answer: ({ data, institution }) => ({
      data: ofInstitution(data.noticeLabels, institution).map((label) =>
        omit(label, 'institutionId'),
      ),
    }),
  }),

  operation(`POST ${path}/notice-tpl/zt/list`, {
    body: {
      keyword: optional(text),
      labelIds: optional(listOf(either(number, oneOf('none')))),
      supportClientType: oneOf(1, 2),
    },
    // Both filters must hold. Without labelIds every label passes, but an empty list lets nothing
    // through. The word none finds templates without labels, so [3, 'none'] gives those with label
    // 3 and those without any.
    answer: ({ data, institution, body: { keyword = '', labelIds } }) => ({
      data: ofInstitution(data.noticeTemplates, institution)
        .filter(({ title, textContent }) => `${title} ${textContent}`.includes(keyword))
        .filter(
          ({ labelIds: own }) =>
            !labelIds ||
            own.some((id) => labelIds.includes(id)) ||
            (own.length === 0 && labelIds.includes('none')),
        )
        .map((template) => omit(template, 'institutionId')),
    }),
  }),
];
