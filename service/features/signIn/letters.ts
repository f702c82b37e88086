import type { Account, Letter } from '../../data/accounts.ts';
import type { NurseryData } from '../../data/index.ts';
import { page } from '../../operations.ts';
import { htmlPage } from '../../pages.ts';
import { optional, text } from '../../shapes.ts';

/** The link of a mail; whoever opens it has the mailbox and so may do what the letter is for. */
export function letterLink(data: NurseryData, letter: Omit<Letter, 'key'>) {
  const key = crypto.randomUUID();
  data.letters.push({ ...letter, key });
  return `nursery:/auth/letters?key=${key}`;
}

function changeEmail(data: NurseryData, account: Account, email: string) {
  for (const teacher of data.teachers) {
    if (teacher.email === account.email) teacher.email = email;
  }
  account.email = email;
}

const passwordForm = (key: string) => `<form method="post" action="letters">
  <input type="hidden" name="key" value="${key}">
  <p>新しいパスワード（半角英数字6～24桁）
  <input type="password" name="password" pattern="[A-Za-z0-9]{6,24}" required>
  <button>設定する</button></form>`;

function openLetter(data: NurseryData, key: string, password?: string) {
  const letter = data.letters.find((sent) => sent.key === key);
  const account = data.accounts.find(({ id }) => id === letter?.accountId);
  if (!letter || !account) return htmlPage('リンクが無効です', '<p>もう一度お手続きください。');
  if (letter.kind === 'newPassword') {
    if (!password) return htmlPage('パスワードの再設定', passwordForm(letter.key));
    account.password = password;
  }
  if (letter.kind === 'activation') account.state = 'active';
  if (letter.kind === 'newEmail') changeEmail(data, account, letter.newEmail ?? account.email);
  data.letters = data.letters.filter((other) => other !== letter);
  return htmlPage('手続きが完了しました', '<p>アプリに戻ってログインしてください。');
}

export const letterPages = [
  page('GET /auth/letters', {
    query: { key: text },
    answer: ({ data, query }) => openLetter(data, query.key),
  }),
  page('POST /auth/letters', {
    body: { key: text, password: optional(text) },
    answer: ({ data, body }) => openLetter(data, body.key, body.password),
  }),
];
