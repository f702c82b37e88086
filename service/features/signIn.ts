import type { Account } from '../data/accounts.ts';
import { appOperation } from '../operations.ts';
import { issueToken, Refusal } from '../sessions.ts';
import { oneOf, text, WrongRequest } from '../shapes.ts';

function checkClientCredentials(authorization = '') {
  const [scheme, credentials = ''] = authorization.split(' ');
  if (scheme !== 'Basic' || !/^[^:]+:.+$/.test(atob(credentials))) {
    throw new WrongRequest('header authorization should hold "Basic" and the id and secret', 401);
  }
}

const refusals: Record<Account['state'], string | undefined> = {
  active: undefined,
  notActivated: 'ACCOUNT_NOT_ACTIVED',
  stopped: 'ACCOUNT_NOT_AVAILABLE',
};

export const signIn = [
  appOperation('POST /auth/token', {
    body: {
      username: text,
      password: text,
      grant_type: oneOf('password'),
      scope: oneOf('offline_access'),
    },
    answer: ({ data, request, body }) => {
      checkClientCredentials(request.headers['authorization']);
      const account = data.accounts.find(({ email }) => email === body.username);
      if (!account || account.password !== body.password) {
        throw new Refusal(400, { err: 'メールアドレスまたはパスワードが正しくありません。' });
      }
      const err = refusals[account.state];
      if (err) throw new Refusal(400, { err });
      return { access_token: issueToken(data, account.id), token_type: 'bearer' };
    },
  }),
];
