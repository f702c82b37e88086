import { createVisitor } from './visitor.ts';

const pause = () => new Promise((resolve) => setTimeout(resolve, 20));
const profilePath = '/api/teaching/v4/profile/zt/user';
const rename = 'POST users/changeDisplayName';
const renamePath = '/api/account/v3/users/changeDisplayName';

test('answers a wrong request with an error and keeps the complaint', async () => {
  const { nursery, headers, send, signIn } = createVisitor();
  await signIn('principal');
  const cases = [
    [await send('GET', `${profilePath}?withInstitution=true`), 400, 'query.withInstitution is not'],
    [await send('GET', `${profilePath}?withInstitutions=1`), 400, 'should be true or false'],
    [await send('POST', renamePath), 400, 'body should be a record, but is missing'],
    [await send('POST', renamePath, { newDisplayName: 5 }), 400, 'body.newDisplayName'],
    [await send('GET', '/api/teaching/v4/profile'), 404, 'no such operation'],
  ] as const;
  delete headers['authorization'];
  const withoutToken = [await send('GET', profilePath), 401, 'authorization'] as const;
  delete headers['x-zr-client'];
  const withoutClient = [await send('GET', profilePath), 400, 'x-zr-client'] as const;

  const all = [...cases, withoutToken, withoutClient];
  for (const [{ status, body }, expected, message] of all) {
    expect(body.message).toContain(message);
    expect(status).toBe(expected);
  }
  expect(nursery.journal.filter(({ complaint }) => complaint)).toHaveLength(all.length);
});

test('fails as it is told, with the work done or not', async () => {
  const { nursery, send, signIn } = createVisitor();
  const { id } = await signIn('principal');
  const name = () => nursery.data.accounts.find((account) => account.id === id)?.displayName;
  const change = (newDisplayName: string) => send('POST', renamePath, { newDisplayName });
  const { failures } = nursery;
  await change('朝');

  failures.next(rename, { cut: true });
  await expect(change('昼')).rejects.toThrow('fetch failed');
  expect(name()).toBe('朝');

  failures.next(rename, { cut: true, done: true });
  await expect(change('昼')).rejects.toThrow('fetch failed');
  expect(name()).toBe('昼');

  const maintenance = failures.every('*', { status: 503, body: { title: '点検中' } });
  expect(await change('夜')).toEqual({ status: 503, body: { title: '点検中' } });
  expect(await send('GET', profilePath)).toMatchObject({ status: 503 });
  maintenance.lift();

  const held = failures.next(rename, { hold: true });
  const answer = change('夜');
  await pause();
  expect(name()).toBe('昼');
  held.lift();
  expect(await answer).toMatchObject({ status: 200 });
  expect(name()).toBe('夜');

  const answers = nursery.requests(rename).map(({ status }) => status);
  expect(answers).toEqual([200, undefined, undefined, 503, 200]);
  expect(() => failures.next('POST users/rename', {})).toThrow('no operation');
});

test('lets a colleague act between two steps, past failures and journal', async () => {
  const { nursery, send, signIn } = createVisitor();
  await signIn('principal');
  const { length } = nursery.journal;
  nursery.failures.every('*', { status: 500 });
  const colleague = nursery.colleague('teacher');
  const comment = nursery.data.comments.find(({ institutionId }) => institutionId === 301);
  const path = '/api/communication/v4/comment';
  await colleague(`PUT ${path}/memo`, { id: comment?.id, memo: '電話済み' });
  await expect(colleague(`PUT ${path}/memo`, { id: 0, memo: '' })).rejects.toThrow('NOT_EXIST');
  expect(nursery.journal).toHaveLength(length);

  nursery.failures.liftAll();
  expect((await send('GET', `${path}/${comment?.id}`)).body.data.memo).toBe('電話済み');
});

test('ties a context string to an account and its institution', async () => {
  const { nursery, headers, send, signIn } = createVisitor();
  const classesPath = '/api/teaching/v4/teacher/getGradesAndCourseTypes/false/false';
  const kidsPath = '/api/teaching/v4/kid/zt/coc-kids-list';
  const classNames = async () => {
    const { body } = await send('GET', classesPath);
    return body.data.classes.map(({ name }: { name: string }) => name);
  };
  await signIn('several', 302);
  expect(await classNames()).toEqual(['さくら組', 'うめ組', 'ふじ組']);
  const ofAnother = nursery.data.classes.filter(({ institutionId }) => institutionId === 301);
  const classIds = ofAnother.map(({ id }) => id);
  const kids = await send('POST', kidsPath, {
    classIds,
    clubIds: [],
    includeKidOfNotInGrade: false,
  });
  expect(kids).toMatchObject({
    status: 400,
    body: { message: expect.stringContaining('institution 302') },
  });

  const { 'x-zr-context': context = '' } = headers;
  await signIn('several', 303);
  expect(await classNames()).toEqual(['ほし組', 'そら組']);
  await signIn('principal');
  headers['x-zr-context'] = context;
  expect(await send('GET', classesPath)).toMatchObject({ status: 403 });
});

test('expires tokens and starts anew', async () => {
  const { nursery, send, signIn } = createVisitor();
  await signIn('principal');
  nursery.expireTokens();
  expect(await send('GET', profilePath)).toMatchObject({ status: 401 });
  await signIn('principal');
  await send('POST', renamePath, { newDisplayName: '別名' });
  const held = nursery.failures.next(rename, { hold: true });
  const late = nursery.failures.next(rename, { delay: 10 });
  void send('POST', renamePath, { newDisplayName: '遅い名前' });
  void send('POST', renamePath, { newDisplayName: '遅い名前' });
  await pause();
  nursery.reset();
  held.lift();
  late.lift();
  await pause();
  expect(nursery.journal).toEqual([]);
  expect(await signIn('principal')).toMatchObject({ displayName: '小山 千鶴' });
});
