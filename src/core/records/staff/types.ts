export interface InstitutionTeacher {
  id: number;
  name: string;
  email?: string | null;
  /** A `TeacherType` number. */
  type: number;
  isWithdraw: boolean;
}

export interface TeacherTeam {
  id: number;
  name: string;
  teacherList: InstitutionTeacher[];
}

export interface TeacherWorksBadgeCount {
  /** Staff applications that wait for this teacher's approval. */
  admitBadgeCount?: number | null;
}
