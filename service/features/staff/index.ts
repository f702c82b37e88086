import type { InstitutionTeacher, TeacherTeam, TeacherWorksBadgeCount } from '@/core/records/staff';
import type { Teacher } from '../../data/teachers.ts';
import { operation } from '../../operations.ts';
import { findOwn, ofInstitution, pick } from '../../records.ts';
import { day, flag, nullable, text } from '../../shapes.ts';
import { isDueFor } from '../staffApplications/records.ts';

const isSupport = ({ type }: Teacher) => type >= 2;

const staffMember = (teacher: Teacher): InstitutionTeacher =>
  pick(teacher, 'id', 'name', 'email', 'type', 'isWithdraw');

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
    answer: ({ data, teacher }) => {
      const waiting = data.staffApplications.filter((application) =>
        isDueFor(application, teacher),
      );
      const admitBadgeCount = waiting.length;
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
      const isRight = isStaff && account?.password === body.password;
      return { success: isRight, data: isRight };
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
