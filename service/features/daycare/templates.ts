/*
 * Serves the text templates for the fields of a record. Those of the institution can only be read
 * here, while teachers can also add, change and remove their own. All lie in one collection and
 * are told apart by teacherId. Adding and changing both pass requireFreeCode before they write,
 * which keeps a code from being used twice by a teacher within one type.
 */
import type { NurseryData } from '../../data/index.ts';
import type { Teacher } from '../../data/teachers.ts';
import { operation } from '../../operations.ts';
import { newId, omit } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { json, number, oneOf, type Shaped, text } from '../../shapes.ts';

const inputType = oneOf(1, 2, 3, 4, 5, 6);
const template = { code: number, content: text, type: inputType };

/**
 * Templates of the institution have null as teacherId and so never match; a teacher cannot reach
 * them by way of this list.
 */
const ownTemplates = (data: NurseryData, teacher: Teacher) =>
  data.daycareTemplates.filter(({ teacherId }) => teacherId === teacher.id);

/** Each code stands for one of the teacher's templates for a field. */
function requireFreeCode(
  data: NurseryData,
  teacher: Teacher,
  { code, type }: Shaped<typeof template>,
  id?: number,
) {
  // When a template is changed, its id is passed so that it does not clash with itself. The same
  // code may be used in different types: code 1 of type 1 leaves code 1 of type 2 free.
  const isTaken = ownTemplates(data, teacher).some(
    (other) => other.id !== id && other.type === type && other.code === code,
  );
  if (isTaken) refuse('コードが重複しています。');
}

export const templateOperations = [
  operation('GET /api/teaching/v3/daycare/teacherTemplate', {
    query: { type: json(inputType) },
    // Filtering gives a new array, so the sort by code does not reorder the stored templates. The
    // owner fields are left out of the answer.
    answer: ({ data, teacher, query }) => ({
      data: ownTemplates(data, teacher)
        .filter(({ type }) => type === query.type)
        .sort((a, b) => a.code - b.code)
        .map((own) => omit(own, 'institutionId', 'teacherId')),
    }),
  }),

  operation('GET /api/teaching/v3/daycare/institutionTemplate', {
    query: { type: json(inputType) },
    answer: ({ data, institution, query }) => ({
      data: data.daycareTemplates
        .filter(({ institutionId, teacherId }) => institutionId === institution.id && !teacherId)
        .filter(({ type }) => type === query.type)
        .map((own) => omit(own, 'institutionId', 'teacherId')),
    }),
  }),

  operation('POST /api/teaching/v3/daycare/teacherTemplate', {
    body: template,
    answer: ({ data, institution, teacher, body }) => {
      // Has to come before the push, or the check would find the new template itself and refuse
      // it.
      requireFreeCode(data, teacher, body);
      const owner = { institutionId: institution.id, teacherId: teacher.id };
      data.daycareTemplates.push({ id: newId(data.daycareTemplates), ...owner, ...body });
      return { success: true };
    },
  }),

  operation('PUT /api/teaching/v3/daycare/teacherTemplate', {
    body: { id: number, ...template },
    answer: ({ data, teacher, body }) => {
      requireFreeCode(data, teacher, body, body.id);
      // Searched among the teacher's own only, so the id of a colleague's template is treated like
      // one that does not exist.
      const own = ownTemplates(data, teacher).find(({ id }) => id === body.id);
      // The body includes the id by which the template was found, so the assignment leaves the id
      // as it was.
      Object.assign(own ?? refuse('QK_DATA_NOT_EXIST'), body);
      return { success: true };
    },
  }),

  operation('DELETE /api/teaching/v3/daycare/teacherTemplate/:id', {
    answer: ({ data, teacher, params }) => {
      // If nothing is found, own is undefined, the filter below keeps all templates, and the
      // answer is still a success.
      const own = ownTemplates(data, teacher).find(({ id }) => id === params.id);
      data.daycareTemplates = data.daycareTemplates.filter((other) => other !== own);
      return { success: true };
    },
  }),
];
