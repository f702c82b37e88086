/*
 * Describes a guidance record as it is sent and merges it into the stored data. saveRecord first
 * updates or adds the record, then keeps its new texts as inputs of the teacher, to be offered
 * again. Both steps change data in place. The right to write and the kid's institution must have
 * been checked by the caller.
 */
import type { DaycareInputHistory } from '@/features/daycare/types';
import type { NurseryData } from '../../data/index.ts';
import { newId } from '../../records.ts';
import { instant, nullable, number, oneOf, optional, type Shaped, text } from '../../shapes.ts';

/**
 * Shared by the saved record and by the queries that name a stage, so they accept the same values.
 */
export const stage = oneOf(50, 40, 30, 25, 20, 10, 0, -1);
const flag = oneOf(0, 1);
/**
 * May be missing, null or a text.
 */
const maybeText = optional(nullable(text));

/** A whole record: one without an id is new. */
export const savedRecord = {
  id: optional(number),
  kidId: number,
  year: number,
  teacherId: number,
  institutionId: number,
  stage,
  gradeGoal: text,
  personalGoal: text,
  evaluation: text,
  remark: text,
  schoolDayCount: number,
  attendanceCount: number,
  absenceCount: number,
  kidRelated: text,
  kidAttention: text,
  kidOtherStatus: text,
  principal: text,
  principalChopUrl: maybeText,
  gradeLeader: text,
  gradeLeaderChopUrl: maybeText,
  deputy: text,
  deputyChopUrl: maybeText,
  isPrintPrincipalChop: flag,
  isPrintGradeLeaderChop: flag,
  isPrintDeputyChop: flag,
  className: nullable(text),
  kidClassCode: nullable(number),
  isDone: flag,
  clientDate: instant,
};

/** The fields whose texts are offered again, by the number of their kind. */
const remembered = ['gradeGoal', 'personalGoal', 'evaluation', 'kidRelated'] as const;

/**
 * A body with an id updates the record with that id; if there is none, it is added under a new id.
 */
export function saveRecord(
  data: NurseryData,
  teacher: { id: number },
  body: Shaped<typeof savedRecord>,
) {
  // Records are filed by kid, year and stage: a new one that comes twice is one.
  const saved = data.guidanceRecords.find(({ id, ...record }) =>
    body.id === undefined
      ? record.kidId === body.kidId && record.year === body.year && record.stage === body.stage
      : id === body.id,
  );
  // The id goes last because the body may come without one, which would otherwise overwrite the
  // stored id with undefined.
  if (saved) Object.assign(saved, { ...body, id: saved.id });
  else data.guidanceRecords.push({ ...body, id: newId(data.guidanceRecords) });
  // The position gives the kind: kidRelated, the fourth field, has inputType 4. Reordering the
  // list would file texts under other kinds.
  remembered.forEach((field, index) => {
    const input = { inputType: (index + 1) as DaycareInputHistory['inputType'] };
    const content = body[field];
    // Looks at teacher and text only, so a text already kept under one kind is not added again
    // under another.
    const isKnown = data.daycareInputs.some(
      (own) => own.teacherId === teacher.id && own.content === content,
    );
    if (!content || isKnown) return;
    const id = newId(data.daycareInputs);
    // Put in front, so the newest input comes first when they are read.
    data.daycareInputs.unshift({ id, teacherId: teacher.id, ...input, content });
  });
}
