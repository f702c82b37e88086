/*
 * Serves the guidance records of the kids: listing, counting, saving and removing them, along with
 * the passwords, stages, templates, earlier inputs, memos and seals around them. The builders in
 * records fill collections that the operations then read and change through data. The list and the
 * statistics both rest on createRows, so they agree on the state of a kid. Writing a record passes
 * the check of the right and of the kid before anything is changed.
 */
import { may } from '../../data/rights.ts';
import { operation } from '../../operations.ts';
import { findOwn, ofInstitution, omit, pageOf, requireSame } from '../../records.ts';
import {
  json,
  listOf,
  number,
  oneOf,
  optional,
  repeated,
  text,
  WrongRequest,
} from '../../shapes.ts';
import { createRows } from './list.ts';
import { chopUrlOf, sealPage } from './people.ts';
import {
  createGuidanceRecords,
  createInputs,
  createMemos,
  createPasswords,
  createStageSettings,
  createTemplates,
} from './records.ts';
import { saveRecord, savedRecord, stage } from './saving.ts';
import { templateOperations } from './templates.ts';

/**
 * The keys are the names under which the operations find these collections on data, so a renamed
 * key must be changed there too.
 */
export const records = {
  guidanceRecords: createGuidanceRecords,
  daycareStageSettings: createStageSettings,
  daycarePasswords: createPasswords,
  daycareTemplates: createTemplates,
  daycareInputs: createInputs,
  attendanceMemos: createMemos,
};

const path = '/api/teaching/v3/daycare';

/**
 * Called first when a record is saved or removed, so that a teacher without this right is turned
 * away before any data is touched.
 */
function requireEditor(teacher: { functionalityIds: number[] }) {
  if (!may(teacher, '指導要録_編集')) throw new WrongRequest('the teacher may not write records');
}

export const operations = [
  sealPage,
  ...templateOperations,

  operation('POST /api/teaching/v4/daycare/zt/list', {
    body: {
      pageNum: number,
      pageSize: number,
      classIds: listOf(number),
      keyword: text,
      daycareState: oneOf('all', 'done', 'doing', 'none'),
    },
    answer: ({ data, institution, body }) => {
      // The state has to be filtered before the rows are unwrapped, since a row itself does not
      // hold it. An empty keyword keeps all rows, as each name includes the empty text.
      const rows = createRows(data, body.classIds, institution)
        .filter(({ state }) => body.daycareState === 'all' || state === body.daycareState)
        .map(({ row }) => row)
        .filter(({ name }) => name.includes(body.keyword));
      // Cut into pages only after both filters, so the pages are those of the matching kids.
      return { data: pageOf(rows, body.pageNum, body.pageSize) };
    },
  }),

  operation(`GET ${path}/state/statistics`, {
    query: { classIds: repeated(json(number)) },
    answer: ({ data, institution, query }) => {
      // Starts at zero so that a state without kids is still answered: two kids without a record
      // and one finished give done 1, doing 0, none 2.
      const sums: Record<string, number> = { done: 0, doing: 0, none: 0 };
      for (const { state } of createRows(data, query.classIds, institution)) {
        sums[state] = (sums[state] ?? 0) + 1;
      }
      return sums;
    },
  }),

  operation(`GET ${path}/setting/password`, {
    answer: ({ data, institution }) => {
      const [own] = ofInstitution(data.daycarePasswords, institution);
      // Tells only whether a password is set, not what it is. An empty password, or no entry for
      // the institution, counts as not set.
      return { data: { isViewCheck: !!own?.viewing, isEditCheck: !!own?.editing } };
    },
  }),

  operation(`POST ${path}/setting/password`, {
    body: { password: text, type: oneOf('viewing', 'editing') },
    answer: ({ data, institution, body }) => {
      const [own] = ofInstitution(data.daycarePasswords, institution);
      // The type in the body is also the name of the field to compare. Without an entry the left
      // side is undefined, which equals no text, so the answer is false.
      return { data: own?.[body.type] === body.password };
    },
  }),

  operation(`GET ${path}/setting/stage`, {
    query: { year: optional(json(number)) },
    answer: ({ data, institution }) => ({
      data: ofInstitution(data.daycareStageSettings, institution).map((setting) =>
        omit(setting, 'institutionId'),
      ),
    }),
  }),

  operation(`PUT ${path}/kid4zt`, {
    body: savedRecord,
    answer: ({ data, institution, teacher, body }) => {
      // The right comes first, then the institution, then the kid. saveRecord checks none of these
      // itself, so it has to stay last.
      requireEditor(teacher);
      requireSame(body.institutionId, institution);
      // The result is not used; the call is here to check the kid against the institution.
      findOwn(data.kids, [body.kidId], institution);
      saveRecord(data, teacher, body);
      return { success: true };
    },
  }),

  operation(`DELETE ${path}/stage/remove`, {
    query: { kidId: json(number), year: json(number), stage: json(stage) },
    answer: ({ data, institution, teacher, query }) => {
      requireEditor(teacher);
      findOwn(data.kids, [query.kidId], institution);
      // A record is dropped only if kid, year and stage all match, so one differing field is
      // enough to keep it. If none matches, the answer is still a success. The collection is
      // replaced by a new array, so don't hold on to the old one.
      data.guidanceRecords = data.guidanceRecords.filter(
        (record) =>
          record.kidId !== query.kidId ||
          record.year !== query.year ||
          record.stage !== query.stage,
      );
      return { success: true };
    },
  }),

  operation(`GET ${path}/check/kid`, {
    query: { kidId: json(number), state: json(stage) },
    answer: ({ data, institution, query }) => {
      findOwn(data.kids, [query.kidId], institution);
      // The year plays no part: a record of stage 30 from a former year also keeps a second one of
      // that stage from being created.
      const hasRecord = data.guidanceRecords.some(
        (record) => record.kidId === query.kidId && record.stage === query.state,
      );
      return { isAllowCreate: !hasRecord };
    },
  }),

  operation(`GET ${path}/kidRelated`, {
    query: { kidId: json(number), year: json(number) },
    answer: ({ data, institution, query }) => {
      findOwn(data.kids, [query.kidId], institution);
      // Takes the first match in stored order, whatever its stage; a kid without a record in that
      // year gets an empty text.
      const record = data.guidanceRecords.find(
        ({ kidId, year }) => kidId === query.kidId && year === query.year,
      );
      return { kidRelated: record?.kidRelated ?? '' };
    },
  }),

  operation('POST /api/teaching/v4/daycare/syncAttendanceMemo', {
    body: { kidIds: listOf(number), year: number },
    answer: ({ data, institution, body }) => {
      findOwn(data.kids, body.kidIds, institution);
      // The memos carry months but no year and are taken as those of the work year. For another
      // year the list is empty.
      const isPresent = body.year === institution.workYear;
      return {
        data: data.attendanceMemos.filter(({ kidId }) => isPresent && body.kidIds.includes(kidId)),
      };
    },
  }),

  operation('GET /api/teaching/v3/getTeacherChop', {
    // Teachers who have no seal stay in the list, with an empty chopUrl.
    answer: ({ data, institution }) => ({
      data: {
        teachers: ofInstitution(data.teachers, institution).map((teacher) => ({
          name: teacher.name,
          chopUrl: chopUrlOf(teacher),
        })),
      },
    }),
  }),

  operation(`GET ${path}/kid4zt/input/:teacherId`, {
    answer: ({ data, teacher, params }) => {
      // Asking for a colleague's inputs is an error rather than an empty list.
      if (params.teacherId !== teacher.id) throw new WrongRequest('the inputs are of a colleague');
      return {
        data: data.daycareInputs
          .filter(({ teacherId }) => teacherId === teacher.id)
          .map((input) => omit(input, 'teacherId')),
      };
    },
  }),
];
