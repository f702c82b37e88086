import { nursery, signIn } from '@/testing/nursery';
import {
  hasReason,
  hasReasonAmong,
  lacksAnswer,
  lacksSuccess,
  Refusal,
  unlessGone,
} from './failures';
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
  ['a refusal by its name', { success: false, msgKey: 'FULL' }, 'FULL'],
  ['a refusal by a reason alone', { msgKey: 'FULL', data: null }, 'FULL'],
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

test.each([
  { success: false, msgKey: 'FULL', data: [1] },
  { success: false, data: false },
  { data: null },
])('a question is answered by the data of %j', async (body) => {
  nursery.failures.next(TEAMS, { body });
  expect(await getTeams()).toEqual(body.data);
});

test.each([['OK'], [true], [1], [[1]], [undefined], [{ success: true, msgKey: 'NOTE' }]])(
  'a write is done when %j comes back',
  async (body) => {
    nursery.failures.next(MEMO, { status: 200, body });
    expect(await outcome(saveMemo())).toEqual({ data: undefined });
  },
);

test.each([['upstream timeout'], [5], [[]], [undefined]])(
  '%j answers no question',
  async (body) => {
    nursery.failures.next(TEAMS, { status: 200, body });
    expect(await outcome(getTeams())).toBeInstanceOf(TypeError);
  },
);

test('whoever looks at a record that is gone finds none, but a failure tells nothing of it', async () => {
  nursery.failures.next(TEAMS, { body: { success: false } });
  expect(await unlessGone(getTeams())).toBeNull();
  nursery.failures.next(TEAMS, { status: 400, body: { msgKey: 'GONE' } });
  await expect(unlessGone(getTeams())).rejects.toMatchObject({ response: { status: 400 } });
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

test.each([
  ['any reason', hasReason, { success: true, msgKey: 'FULL' }, { success: false }],
  ['one reason', hasReasonAmong('FULL'), { msgKey: 'FULL' }, { success: false, msgKey: 'NOTE' }],
  ['no success', lacksSuccess, 'OK', { success: true, msgKey: 'NOTE' }],
  ['no answer', lacksAnswer, { success: false, data: null }, { success: false, data: [] }],
])('where %s is a refusal, nothing else is', async (_, isRefused, refusal, success) => {
  const save = () => communication.put('comment/memo', { id: 1, memo: '' }, { isRefused });
  nursery.failures.next(MEMO, { body: refusal });
  expect(await outcome(save())).toBeInstanceOf(Refusal);
  nursery.failures.next(MEMO, { body: success });
  expect(await outcome(save())).not.toBeInstanceOf(Error);
});
