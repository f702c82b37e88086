import type { Gender } from '../kids/Gender';

export interface Grade {
  id: number;
  code: string;
  name: string;
}

export interface CourseType extends Grade {
  /** A `ClubTypes` number. */
  type: number;
}

export interface ClassRow {
  id: number;
  code: string;
  name: string;
  /** 1 for a class of kids, 0 for the entry that stands for a whole grade. */
  classType: number;
  gradeId: number;
}

interface ClubRow {
  id: number;
  code: string;
  name: string;
  courseTypeId: number;
  isYearClub: boolean | number;
  kidClubCode: string | null;
}

export interface GradesAndCourseTypes {
  grades: Grade[];
  courseTypes: CourseType[];
  classes: ClassRow[];
  clubs: ClubRow[];
}

export interface ClassItem extends ClassRow {
  type: 'class';
  grade?: Grade;
}

export interface ClubItem extends ClubRow {
  type: 'club';
  courseType?: CourseType;
}

/** A class or a club. */
export type CocItem = ClassItem | ClubItem;

export interface CocKid {
  id: number;
  name: string;
  nickName?: string | null;
  furiGana?: string | null;
  /** The kid's code at the institution. */
  manageNo?: string | null;
  gender?: Gender | null;
  avatar?: string | null;
  isNotWithdrawKidOfThisYear: boolean;
}

export interface KidsOfGroup {
  id: number;
  kids: CocKid[];
}

export interface CocKidList {
  classes: KidsOfGroup[];
  clubs: KidsOfGroup[];
}
