import { createVisitor } from '../../visitor.ts';

const openMail = async ({ nursery, send }: ReturnType<typeof createVisitor>, password?: string) => {
  const link = nursery.journal.flatMap(({ mails }) => mails).at(-1)?.link ?? '';
  const { pathname, search, searchParams } = new URL(link);
  if (!password) return send('GET', pathname + search);
  return send('POST', pathname, { key: searchParams.get('key'), password });
};

test('refuses accounts that cannot sign in, each in its own way', async () => {
  const { requestToken } = createVisitor();
  const errors = {
    applicant: 'ACCOUNT_NOT_ACTIVED',
    retired: 'ACCOUNT_NOT_AVAILABLE',
    nobody: expect.stringContaining('正しくありません'),
  };
  for (const [name, err] of Object.entries(errors)) {
    expect(await requestToken(name)).toEqual({ status: 400, body: { err } });
  }
});

test('leads from sign-up through the mail to the first sign-in', async () => {
  const visitor = createVisitor();
  const { send, requestToken } = visitor;
  const email = 'midori@hidamari.example';
  const user = { email, password: 'midori12', passwordConfirm: 'midori12', allow: true };
  const signUp = () => send('POST', '/auth/signupemail', { user: { ...user, region: 'ja-jp' } });
  const isTaken = async () => (await send('GET', `/auth/checkemail?email=${email}`)).body;

  expect(await isTaken()).toBe(false);
  await signUp();
  expect(await isTaken()).toBe(true);
  expect(await signUp()).toEqual({ status: 400, body: { err: 'EMAIL_EXIST' } });
  expect(await requestToken('midori', 'midori12')).toMatchObject({ status: 400 });
  await openMail(visitor);
  expect(await requestToken('midori', 'midori12')).toMatchObject({ status: 200 });
});

test('changes password and address only through the mail', async () => {
  const visitor = createVisitor();
  const { send, requestToken, signIn } = visitor;
  await send('POST', '/auth/forgot', { email: 'teacher@hidamari.example' });
  await openMail(visitor);
  expect(await requestToken('teacher')).toMatchObject({ status: 200 });
  await openMail(visitor, 'akane123');
  expect(await requestToken('teacher')).toMatchObject({ status: 400 });
  expect(await requestToken('teacher', 'akane123')).toMatchObject({ status: 200 });

  await signIn('principal');
  const change = { email: 'principal@hidamari.example', newEmail: 'chizuru@hidamari.example' };
  const path = '/api/account/v3/users/changeUserEmail';
  await send('POST', path, { user: { ...change, password: 'hidamari1' } });
  expect(await requestToken('chizuru')).toMatchObject({ status: 400 });
  await openMail(visitor);
  expect(await requestToken('principal')).toMatchObject({ status: 400 });
  expect(await signIn('chizuru')).toMatchObject({ displayName: '小山 千鶴' });
});
