import type { Account } from '../../data/accounts.ts';
import type { NurseryData } from '../../data/index.ts';
import { accountOperation } from '../../operations.ts';
import { omit, pick } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { contextString } from '../../sessions.ts';
import {
  flag,
  json,
  listOf,
  nullable,
  number,
  oneOf,
  optional,
  text,
  WrongRequest,
} from '../../shapes.ts';
import { letterLink } from '../signIn/letters.ts';

function institutionsOf(data: NurseryData, account: Account) {
  return data.institutions.flatMap((institution) =>
    data.teachers
      .filter(({ email, institutionId, isWithdraw }) => {
        return email === account.email && institutionId === institution.id && !isWithdraw;
      })
      .map(({ id, type }) => ({
        ...pick(institution, 'id', 'code', 'shortName', 'logo', 'type', 'branch', 'workYear'),
        teacherId: id,
        teacherType: type,
      })),
  );
}

export const operations = [
  accountOperation('GET /api/teaching/v4/profile/zt/user', {
    query: { withInstitutions: optional(json(flag)) },
    answer: ({ data, account, query }) => {
      const profile = omit(account, 'password', 'state', 'isSocial');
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

  accountOperation('POST /api/account/v3/users/userAvatar', {
    body: { userId: number, userAvatar: nullable(text) },
    answer: ({ account, body }) => {
      if (body.userId !== account.id) throw new WrongRequest('body.userId is of another account');
      account.profileImageURL = body.userAvatar ?? '';
      return { success: true };
    },
  }),

  accountOperation('POST /api/account/v3/users/changeDisplayName', {
    body: { newDisplayName: text },
    answer: ({ account, body }) => {
      if (body.newDisplayName === '') refuse('INVALID_PARAMS', 400);
      account.displayName = body.newDisplayName;
      return { success: true };
    },
  }),

  accountOperation('POST /api/account/v3/users/changeUserEmail', {
    body: { user: { email: text, newEmail: text, password: text } },
    answer: ({ data, account, body, sendMail }) => {
      const { email, newEmail, password } = body.user;
      if (email !== account.email) refuse('USER_NOT_EXIST', 400);
      if (!/^\S+@\S+$/.test(newEmail)) refuse('INPUT_INVALID', 400);
      if (password !== account.password) refuse('OLD_PASS_INVALID', 400);
      if (data.accounts.some((other) => other.email === newEmail)) refuse('EMAIL_EXISTS', 400);
      sendMail({
        to: newEmail,
        subject: 'メールアドレス変更の確認',
        text: '下のリンクを開くと、新しいメールアドレスでログインできるようになります。',
        link: letterLink(data, { kind: 'newEmail', accountId: account.id, newEmail }),
      });
      return { success: true };
    },
  }),

  accountOperation('POST /api/account/v3/users/password', {
    body: { newPassword: text, currentPassword: text, verifyPassword: text },
    answer: ({ account, body }) => {
      if (body.newPassword === '') refuse('NEW_PASS_REQUIRE', 400);
      if (body.currentPassword !== account.password) refuse('OLD_PASS_INVALID', 400);
      if (body.newPassword !== body.verifyPassword) refuse('CONFIRM_PASS_NOT_MATCH', 400);
      account.password = body.newPassword;
      return { success: true };
    },
  }),

  accountOperation('POST /api/account/v3/users/updateLoginStatus', {
    answer: ({ account }) => {
      account.firstLogin = 0;
      return { success: true };
    },
  }),

  accountOperation('POST /api/account/v4/user/delete-user', {
    body: {
      institutionId: optional(number),
      email: text,
      ClientType: oneOf('ZT'),
      deviceType: oneOf(0, 1),
      information: json({ version: text, device: {} }),
      extra: oneOf(''),
    },
    answer: ({ data, account, body }) => {
      if (body.email !== account.email) throw new WrongRequest('body.email is of another account');
      data.accounts = data.accounts.filter((other) => other !== account);
      return { success: true };
    },
  }),

  accountOperation('POST /api/teaching/v3/punchmanage/checkisuser', {
    body: { name: text, password: text },
    answer: ({ data, body }) => {
      const account = data.accounts.find(({ email }) => email === body.name);
      const isUser = account?.password === body.password;
      return { success: isUser, data: isUser };
    },
  }),
];
