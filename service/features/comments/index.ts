/*
 * Serves the comments of parents to the staff: reading one, listing them by page, counting those
 * without an answer, answering, and keeping a memo. A stored comment knows its kid only by id, and
 * record adds the names at each reading, so they follow the kid's present class and clubs. The
 * list and the count choose their comments through the same function, and the two PUT operations
 * change the stored comment in place, which later readings then show.
 */
import type { CommentRecord } from '@/core/records/comments';
import type { NurseryData } from '../../data/index.ts';
import { findKid, placeOf } from '../../data/people.ts';
import { may } from '../../data/rights.ts';
import { operation } from '../../operations.ts';
import { findOne, findOwn, ofInstitution, omit, pageOf, requireOne } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { flag, listOf, number, optional, text } from '../../shapes.ts';
import { type Comment, createComments } from './records.ts';

/**
 * A kid without a class gets empty text for it, and several clubs are joined by a comma without a
 * space. The institutionId stays inside the service.
 */
function record(data: NurseryData, comment: Comment): CommentRecord {
  const kid = findKid(data, comment.kidId);
  const { kidClass, clubs } = placeOf(data, kid);
  return {
    ...omit(comment, 'institutionId'),
    kidName: kid.name,
    kidNickName: kid.nickName,
    class: kidClass?.name ?? '',
    club: clubs.map(({ name }) => name).join(','),
  };
}

interface Choice {
  kidIds: number[];
  isLoadAllComment?: boolean | undefined;
}

/**
 * isLoadAllComment outweighs kidIds and gives every comment of the institution. Without it an
 * empty kidIds chooses nothing.
 */
const chosen = (data: NurseryData, institution: { id: number }, choice: Choice) =>
  ofInstitution(data.comments, institution).filter(
    ({ kidId }) => choice.isLoadAllComment || choice.kidIds.includes(kidId),
  );

export const records = { comments: createComments };

export const operations = [
  operation('GET /api/communication/v4/comment/:id', {
    // An id that is not found is answered with null as data, not with a refusal.
    answer: ({ data, institution, params }) => {
      const comment = findOne(data.comments, params.id, institution);
      return { data: comment ? record(data, comment) : null };
    },
  }),

  operation('POST /api/communication/v4/comment/zt/list', {
    body: {
      title: optional(text),
      kidIds: listOf(number),
      isLoadAllComment: optional(flag),
      page: number,
      pageSize: number,
    },
    answer: ({ data, institution, body }) => {
      // The result is dropped; the call is here for the check of the ids against the institution.
      findOwn(data.kids, body.kidIds, institution);
      // A title has to match in full, and a missing one lets all through. Sorting comes before
      // paging, so page one holds the newest. ISO times in one format sort as text in order of
      // time, and since filter has made a new array, the stored order stays as it was.
      const rows = chosen(data, institution, body)
        .filter(({ title }) => !body.title || title === body.title)
        .sort((a, b) => (a.sendTime < b.sendTime ? 1 : -1));
      return {
        data: {
          rows: pageOf(rows, body.page, body.pageSize).map((comment) => record(data, comment)),
        },
      };
    },
  }),

  operation('POST /api/communication/v4/comment/unproc-count', {
    body: { isLoadAllComment: flag, kidIds: listOf(number) },
    answer: ({ data, institution, body }) => ({
      data: chosen(data, institution, body).filter(({ isResponse }) => isResponse === 0).length,
    }),
  }),

  operation('PUT /api/communication/v4/comment/response', {
    body: { id: number, responseText: text, teacherName: text },
    answer: ({ data, teacher, institution, now, body }) => {
      const comment = requireOne(data.comments, body.id, institution);
      // A first answer is open to everyone, and so is rewriting one's own. With an answer by
      // teacher 5 in place, teacher 6 needs the right checked below. This has to precede the first
      // assignment, so that a refused request leaves the comment unchanged.
      const isOther = comment.response && comment.response.teacherId !== teacher.id;
      if (isOther && !may(teacher, 'メッセージ_管理')) refuse('QK_NO_PERMISSION', 403);
      // isResponse and response belong together: the count reads the first, the check for another
      // teacher's answer the second.
      comment.isResponse = 1;
      comment.response = {
        text: body.responseText,
        teacherId: teacher.id,
        creator: body.teacherName,
        created: now.toISOString(),
      };
      return 'OK';
    },
  }),

  operation('PUT /api/communication/v4/comment/memo', {
    body: { id: number, memo: text },
    answer: ({ data, institution, body }) => {
      // Leaves isResponse alone, so a comment with a memo still counts as unanswered.
      requireOne(data.comments, body.id, institution).memo = body.memo;
      return { success: true };
    },
  }),
];
