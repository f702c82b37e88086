import type { InstitutionTeacher, TeacherTeam, TeacherWorksBadgeCount } from '@/core/records/staff';
import { may } from '../../data/rights.ts';
import type { Start } from '../../data/shared.ts';
import type { Teacher } from '../../data/teachers.ts';
import { operation } from '../../operations.ts';
import { findOwn, ofInstitution, pick } from '../../records.ts';
import { day, flag, nullable, text } from '../../shapes.ts';

const isSupport = ({ type }: Teacher) => type >= 2;

const staffMember = (teacher: Teacher): InstitutionTeacher =>
  pick(teacher, 'id', 'name', 'email', 'type', 'isWithdraw');

export const records = {
  staffApplications: ({ teachers }: Start) =>
    teachers.slice(8, 11).map(({ id, institutionId }) => {
      return { id: id * 10, institutionId, teacherId: id, admitStatus: 0 };
    }),
};

export const operations = [
  operation('POST /api/teacher/v4/teacher-manage/simple-list', {
    body: { includeWithdraw: flag, includeSupport: flag, baseDate: nullable(day) },
    answer: ({ data, institution, body }) => ({
      data: ofInstitution(data.teachers, institution)
        .filter((teacher) => body.includeWithdraw || !teacher.isWithdraw)
        .filter((teacher) => body.includeSupport || !isSupport(teacher))
        .map(staffMember),
    }),
  }),

  operation('GET /api/teacher/v4/teacher-manage/zt/badge', {
    answer: ({ data, teacher, institution }) => {
      const waiting = ofInstitution(data.staffApplications, institution).filter(
        ({ admitStatus }) => admitStatus === 0,
      );
      const mayAdmit = may(teacher, '教職員申請管理一覧');
      const admitBadgeCount = mayAdmit ? waiting.length : 0;
      return { data: { admitBadgeCount } satisfies TeacherWorksBadgeCount };
    },
  }),

  /** Whether the password belongs to somebody who works here. */
  operation('POST /api/teaching/v3/punchmanage/checkteacher', {
    body: { name: text, password: text },
    answer: ({ data, institution, body }) => {
      const isStaff = ofInstitution(data.teachers, institution).some(
        ({ email, isWithdraw }) => email === body.name && !isWithdraw,
      );
      const account = data.accounts.find(({ email }) => email === body.name);
      return { data: isStaff && account?.password === body.password };
    },
  }),

  operation('GET /api/teaching/v4/teacher/team/list', {
    answer: ({ data, institution }) => ({
      data: ofInstitution(data.teams, institution).map(({ id, name, teacherIds }) => {
        const members = findOwn(data.teachers, teacherIds, institution);
        return { id, name, teacherList: members.map(staffMember) } satisfies TeacherTeam;
      }),
    }),
  }),
];
