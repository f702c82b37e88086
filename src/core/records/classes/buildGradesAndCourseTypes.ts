import type { ClassItem, ClubItem, CourseType, Grade, GradesAndCourseTypes } from './types';

interface CocLists {
  classes: ClassItem[];
  clubs: ClubItem[];
  grades: Grade[];
  courseTypes: CourseType[];
}

/** Gives each class its grade and each club its course type. */
export function buildGradesAndCourseTypes({
  grades,
  courseTypes,
  classes,
  clubs,
}: GradesAndCourseTypes): CocLists {
  return {
    classes: classes.map((row) => {
      const grade = grades.find(({ id }) => id === row.gradeId);
      if (!grade) return { ...row, type: 'class' };
      const { id, code, name } = grade;
      return { ...row, type: 'class', grade: { id, code, name } };
    }),
    clubs: clubs.map((row) => {
      const courseType = courseTypes.find(({ id }) => id === row.courseTypeId);
      if (!courseType) return { ...row, type: 'club' };
      const { id, code, name, type } = courseType;
      return { ...row, type: 'club', courseType: { id, code, name, type } };
    }),
    grades,
    courseTypes,
  };
}
