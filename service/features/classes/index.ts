/*
 * Answers what a teacher can select from, and which kids belong to the selection. The first
 * operation gives the grades, course types, classes and clubs of the institution, with classes and
 * clubs narrowed to the teacher's own unless all are asked for. The second takes ids of classes
 * and clubs and returns the kids under each.
 */
import type { CocKid, CocKidList, GradesAndCourseTypes } from '@/core/records/classes';
import { courseTypes } from '../../data/classes.ts';
import type { Kid } from '../../data/kids.ts';
import { operation } from '../../operations.ts';
import { findOwn, ofInstitution, omit, pick } from '../../records.ts';
import { listOf, number, oneOf } from '../../shapes.ts';

/**
 * A kid with any withdrawDate gets false here, even if that day is still to come; the date is not
 * compared with today.
 */
function selectorKid(kid: Kid): CocKid {
  return {
    ...pick(kid, 'id', 'name', 'nickName', 'furiGana', 'manageNo', 'gender', 'avatar'),
    isNotWithdrawKidOfThisYear: kid.withdrawDate === null,
  };
}

export const operations = [
  operation(
    'GET /api/teaching/v4/teacher/getGradesAndCourseTypes/:all{true|false}/:grades{true|false}',
    {
      answer: ({ data, teacher, institution, params }) => {
        // Takes the teacher's ids first and returns the test for filter, so that classes and clubs
        // share one rule. Params are text, hence the comparison with 'true'.
        const maySee = (ids: number[]) => (item: { id: number }) =>
          params.all === 'true' || ids.includes(item.id);
        const grades = ofInstitution(data.grades, institution);
        // Lets a whole grade be chosen like a class. Grade 12 becomes entry 9012, while its
        // gradeId stays 12 to lead back to the grade. checkClasses of the contact book recognises
        // these ids by the same 9000, so both places must change together.
        const gradeEntries = grades.map(({ id, code, name }) => {
          return { id: id + 9000, code, name, classType: 0, gradeId: id };
        });
        const kidClasses = ofInstitution(data.classes, institution)
          .filter(maySee(teacher.classIds))
          .map((own) => pick(own, 'id', 'code', 'name', 'classType', 'gradeId'));
        const clubs = ofInstitution(data.clubs, institution)
          .filter(maySee(teacher.clubIds))
          .map((club) => omit(club, 'institutionId'));
        // The grade entries come before the classes, and only on request. maySee does not narrow
        // them.
        return {
          data: {
            grades: grades.map((grade) => pick(grade, 'id', 'code', 'name')),
            courseTypes,
            classes: params.grades === 'true' ? [...gradeEntries, ...kidClasses] : kidClasses,
            clubs,
          } satisfies GradesAndCourseTypes,
        };
      },
    },
  ),

  operation('POST /api/teaching/v4/kid/zt/coc-kids-list', {
    body: {
      classIds: listOf(number),
      clubIds: listOf(number),
      includeKidOfNotInGrade: oneOf(false),
    },
    answer: ({ data, institution, body }) => {
      const classList = findOwn(data.classes, body.classIds, institution).map(({ id }) => {
        return { id, kids: data.kids.filter((kid) => kid.classId === id).map(selectorKid) };
      });
      // A kid has one classId but a list of clubIds, so the same kid can appear under several
      // clubs and under a class as well.
      const clubList = findOwn(data.clubs, body.clubIds, institution).map(({ id }) => {
        return { id, kids: data.kids.filter((kid) => kid.clubIds.includes(id)).map(selectorKid) };
      });
      return { data: { classes: classList, clubs: clubList } satisfies CocKidList };
    },
  }),
];
