import { nursery, signIn } from '@/testing/nursery';
import { Refusal } from './failures';
import { service } from './service';

const teaching = service('teachingV2');
const communication = service('communicationV2');
const TEAMS = 'GET teacher/team/list';
const MEMO = 'PUT comment/memo';
const getTeams = () => teaching.get('teacher/team/list');
const saveMemo = () => communication.put('comment/memo', { id: 1, memo: '' });
const outcome = (request: Promise<unknown>) =>
  request.then(
    (data) => ({ data }),
    (error: unknown) => error,
  );

beforeEach(() => signIn());

test.each([
  ['a refusal by its name', { success: false, msgKey: 'FULL', data: [1] }, 'FULL'],
  ['a refusal by a reason alone', { msgKey: 'FULL', data: [1] }, 'FULL'],
  ['a refusal without a reason', { success: false }, undefined],
])('%s passes for no success', async (_, body, msgKey) => {
  nursery.failures.next(TEAMS, { body });
  nursery.failures.next(MEMO, { body });
  for (const request of [getTeams(), saveMemo()]) {
    const error = await outcome(request);
    expect(error).toBeInstanceOf(Refusal);
    expect(error).toMatchObject({ msgKey });
  }
});

test('what a reply carries comes alone, and a note beside a success is no refusal', async () => {
  nursery.failures.next(TEAMS, { body: { success: true, msgKey: 'NOTE', data: [1] } });
  expect(await getTeams()).toEqual([1]);
  nursery.failures.next(TEAMS, { body: { data: null } });
  expect(await getTeams()).toBeNull();
});

test('an empty reply ends a write, but answers no question', async () => {
  nursery.failures.next(TEAMS, { status: 200 });
  nursery.failures.next(MEMO, { status: 200 });
  expect(await outcome(getTeams())).toBeInstanceOf(TypeError);
  expect(await outcome(saveMemo())).toEqual({ data: undefined });
});

test.each([
  ['a text', 'upstream timeout'],
  ['a number', 5],
  ['a list', []],
])('%s is no answer', async (_, body) => {
  nursery.failures.next(TEAMS, { body });
  nursery.failures.next(MEMO, { body });
  for (const request of [getTeams(), saveMemo()]) {
    expect(await outcome(request)).toBeInstanceOf(TypeError);
  }
});

test('a write that must not be done twice is sent once', async () => {
  nursery.failures.every(MEMO, { hold: true });
  const memo = { id: 1, memo: '' };
  await outcome(communication.put('comment/memo', memo, { timeout: 30, once: true }));
  expect(nursery.requests(MEMO)).toHaveLength(1);
  await outcome(communication.put('comment/memo', memo, { timeout: 30 }));
  expect(nursery.requests(MEMO)).toHaveLength(3);
});

test.each([
  ['with an ordinary reply', { body: { msgKey: 'REPEATED' } }],
  ['with a status of its own', { status: 400, body: { msgKey: 'REPEATED' } }],
])('a write refused %s when it was sent again stays a time-out', async (_, refusal) => {
  const memo = { id: 1, memo: '' };
  nursery.failures.next(MEMO, { hold: true });
  nursery.failures.next(MEMO, refusal);
  const error = await outcome(communication.put('comment/memo', memo, { timeout: 30 }));
  expect(error).toMatchObject({ code: 'ECONNABORTED' });
  expect(nursery.requests(MEMO)).toHaveLength(2);

  nursery.failures.next(MEMO, { hold: true });
  nursery.failures.next(MEMO, { status: 500 });
  const broken = await outcome(communication.put('comment/memo', memo, { timeout: 30 }));
  expect(broken).toMatchObject({ response: { status: 500 } });
});

test('where a reason alone is a refusal, a success beside it does not count', async () => {
  nursery.failures.next(MEMO, { body: { success: true, msgKey: 'FULL' } });
  const request = communication.put('comment/memo', { id: 1 }, { refusesByReason: true });
  expect(await outcome(request)).toMatchObject({ name: 'Refusal', msgKey: 'FULL' });
});
