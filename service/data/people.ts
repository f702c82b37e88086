import type { NurseryData } from './index.ts';
import type { Kid } from './kids.ts';

/** Where a kid belongs, with the names that many records carry beside the kid's own. */
export function placeOf(data: NurseryData, kid: Kid) {
  const kidClass = data.classes.find(({ id }) => id === kid.classId);
  const grade = data.grades.find(({ id }) => id === kidClass?.gradeId);
  const clubs = data.clubs.filter(({ id }) => kid.clubIds.includes(id));
  return { kidClass, grade, clubs };
}

/** Whether the kid belongs to the nursery on a day, or at some time between two. */
export const isEnrolled = ({ enrollmentDate, withdrawDate }: Kid, first: string, last = first) =>
  enrollmentDate <= last && (withdrawDate === null || withdrawDate >= first);

export const hasNoPlace = (kid: Kid) => kid.classId === null && kid.clubIds.length === 0;

/** The kid of a record, which cannot be without one. */
export function findKid(data: NurseryData, kidId: number) {
  const kid = data.kids.find(({ id }) => id === kidId);
  if (!kid) throw new Error(`The nursery has no kid ${kidId}.`);
  return kid;
}
