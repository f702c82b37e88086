import type { Teacher } from '../../data/teachers.ts';
import { page } from '../../operations.ts';
import { drawSeal, sealUrl } from '../../pictures.ts';

/** A few have not handed in theirs yet. */
export const chopUrlOf = (teacher: Pick<Teacher, 'id' | 'name'>) =>
  teacher.id % 5 === 4 ? '' : sealUrl(teacher.name);

export const sealPage = page('GET /public/pictures/seal/:name{.+}', {
  answer: ({ params }) => drawSeal(decodeURIComponent(params.name)),
});

/** How the service tells apart the teachers of a class: who leads it, and who assists. */
const kindsOfTeacher = [1, 2];

export const teachersOfClass = (teachers: Teacher[], classId: number | null) =>
  teachers
    .filter(({ type, homeClassId }) => type === 0 && homeClassId === classId)
    .map((teacher, index) => ({
      name: teacher.name,
      teacherType: kindsOfTeacher[index] ?? 0,
      chopUrl: chopUrlOf(teacher),
    }));
