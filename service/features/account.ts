import type { NurseryData } from '../data/index.ts';
import type { Account } from '../data/accounts.ts';
import { accountOperation } from '../operations.ts';
import { contextString } from '../sessions.ts';
import { flag, json, listOf, number, oneOf, optional, text, WrongRequest } from '../shapes.ts';

function institutionsOf(data: NurseryData, account: Account) {
  return data.institutions.flatMap(({ id, code, shortName, logo, type, branch, workYear }) =>
    data.teachers
      .filter((teacher) => teacher.email === account.email && teacher.institutionId === id)
      .map(({ id: teacherId, type: teacherType }) => {
        return { id, code, shortName, logo, type, branch, workYear, teacherId, teacherType };
      }),
  );
}

export const account = [
  accountOperation('GET /api/teaching/v4/profile/zt/user', {
    query: { withInstitutions: optional(json(flag)) },
    answer: ({ data, account, query }) => {
      const { password: _, state: __, ...profile } = account;
      if (!query.withInstitutions) return { data: profile };
      return { data: { ...profile, institutions: institutionsOf(data, account) } };
    },
  }),

  accountOperation('POST /api/zt/x-zr-context', {
    body: {
      userId: number,
      institutionId: number,
      type: number,
      branches: listOf(number),
      year: number,
      teacherId: number,
      teacherType: number,
      teacherEmail: text,
      clientType: oneOf('zt'),
    },
    answer: ({ data, account, body }) => {
      const own = institutionsOf(data, account).find(({ id }) => id === body.institutionId);
      const { type, branch, workYear, teacherId, teacherType } = own ?? {};
      const expected = {
        userId: account.id,
        institutionId: own?.id,
        type,
        branches: [branch],
        year: workYear,
        teacherId,
        teacherType,
        teacherEmail: account.email,
        clientType: 'zt',
      };
      if (JSON.stringify(body) !== JSON.stringify(expected)) {
        throw new WrongRequest(`body should be ${JSON.stringify(expected)}`, 403);
      }
      return { data: contextString(account.id, body.institutionId) };
    },
  }),

  accountOperation('POST /api/account/v3/users/changeDisplayName', {
    body: { newDisplayName: text },
    answer: ({ account, body }) => {
      account.displayName = body.newDisplayName;
      return { success: true };
    },
  }),
];
