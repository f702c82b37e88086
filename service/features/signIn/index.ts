import { type Account, createAccount, type Letter } from '../../data/accounts.ts';
import type { NurseryData } from '../../data/index.ts';
import { appOperation, type Arrival } from '../../operations.ts';
import { newId } from '../../records.ts';
import { Refusal } from '../../refusals.ts';
import { issueToken } from '../../sessions.ts';
import { flag, oneOf, text, WrongRequest } from '../../shapes.ts';
import { letterLink, letterPages } from './letters.ts';

function checkClientCredentials(authorization = '') {
  const [scheme, credentials = ''] = authorization.split(' ');
  if (scheme !== 'Basic' || !/^[^:]+:.+$/.test(atob(credentials))) {
    throw new WrongRequest('header authorization should hold "Basic" and the id and secret', 401);
  }
}

const findAccount = ({ accounts }: NurseryData, email: string) =>
  accounts.find((account) => account.email === email);

const refusals: Record<Account['state'], string | undefined> = {
  active: undefined,
  notActivated: 'ACCOUNT_NOT_ACTIVED',
  stopped: 'ACCOUNT_NOT_AVAILABLE',
};

function sendActivation(call: Pick<Arrival, 'data' | 'sendMail'>, account: Account) {
  call.sendMail({
    to: account.email,
    subject: '仮登録完了のお知らせ',
    text: '24時間以内に下のリンクを開いて、本登録を完了させてください。',
    link: letterLink(call.data, { kind: 'activation', accountId: account.id }),
  });
}

export const records = { letters: () => [] as Letter[] };

export const operations = [
  ...letterPages,
  appOperation('POST /auth/token', {
    body: {
      username: text,
      password: text,
      grant_type: oneOf('password'),
      scope: oneOf('offline_access'),
    },
    answer: ({ data, request, body }) => {
      checkClientCredentials(request.headers['authorization']);
      const account = findAccount(data, body.username);
      if (!account || account.password !== body.password) {
        throw new Refusal(400, { err: 'メールアドレスまたはパスワードが正しくありません。' });
      }
      const err = refusals[account.state];
      if (err) throw new Refusal(400, { err });
      return { access_token: issueToken(data, account.id), token_type: 'bearer' };
    },
  }),

  appOperation('GET /auth/checkemail', {
    query: { email: text },
    answer: ({ data, query }) => findAccount(data, query.email) !== undefined,
  }),

  appOperation('POST /auth/signupemail', {
    body: {
      user: {
        email: text,
        password: text,
        passwordConfirm: text,
        allow: flag,
        region: oneOf('ja-jp'),
      },
    },
    answer: (call) => {
      const { data, body } = call;
      const { email, password, passwordConfirm, allow } = body.user;
      if (findAccount(data, email)) throw new Refusal(400, { err: 'EMAIL_EXIST' });
      if (!allow || password !== passwordConfirm || !/^[A-Za-z0-9]{6,24}$/.test(password)) {
        throw new Refusal(400, { err: 'INVALID_PARAMS' });
      }
      const id = newId(data.accounts);
      const account: Account = { ...createAccount(id, email, password), state: 'notActivated' };
      data.accounts.push(account);
      sendActivation(call, account);
      return { success: true };
    },
  }),

  appOperation('POST /auth/sendactiveemail', {
    body: { email: text },
    answer: (call) => {
      const account = findAccount(call.data, call.body.email);
      if (!account) throw new Refusal(400, { err: 'ACCOUNT_NOT_EXIST' });
      sendActivation(call, account);
      return { success: true };
    },
  }),

  appOperation('POST /auth/forgot', {
    body: { email: text },
    answer: ({ data, body, sendMail }) => {
      const account = findAccount(data, body.email);
      if (!account) throw new Refusal(400, { err: 'ACCOUNT_NOT_EXIST' });
      if (account.isSocial) throw new Refusal(400, { err: 'SOCIAL_SIGN_UP' });
      sendMail({
        to: account.email,
        subject: 'パスワード再設定のご案内',
        text: '下のリンクを開いて、新しいパスワードを設定してください。',
        link: letterLink(data, { kind: 'newPassword', accountId: account.id }),
      });
      return { success: true };
    },
  }),
];
