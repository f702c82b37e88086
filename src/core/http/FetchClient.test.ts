import * as appInfo from '@/core/appInfo';
import { authSlice, fcmTokenSlice, store } from '@/core/store';
import { nursery, signIn } from '@/testing/nursery';
import { buildUri } from './buildUri';
import { FetchClient } from './FetchClient';

const TEAMS = 'GET teacher/team/list';
const getTeams = (config = {}) =>
  FetchClient.get(buildUri('teachingV2', 'teacher/team/list'), config);
/** Patient enough for the nursery, which answers within the process. */
const timeout = 30;
const marks = () => nursery.requests(TEAMS).map(({ query }) => query._cr1);

test('each request says who asks, from the moment that the session changes', async () => {
  await signIn();
  store.dispatch(fcmTokenSlice.actions.set('0123456789abc'));
  await getTeams();
  store.dispatch(authSlice.actions.clear());
  await FetchClient.get(buildUri('gateway', 'vc')).catch(() => {});

  const [signedIn, signedOut] = nursery.journal.map(({ headers }) => headers);
  expect(signedIn).toMatchObject({
    authorization: expect.stringMatching(/^Bearer ./),
    'x-zr-context': expect.stringMatching(/./),
    'x-zr-client': '{"name":"zt","platform":"ios","version":"1.0.0.1"}',
    'user-agent': 'Quendolark-T/1.0.0.1 iOS/18.5 Apple/iPhone 15 (0123456789)',
  });
  expect(signedOut).not.toHaveProperty('authorization');
  expect(signedOut).not.toHaveProperty('x-zr-context');
});

describe('a request that times out', () => {
  beforeEach(() => signIn());

  test('is sent once more as it was', async () => {
    const rename = 'POST users/changeDisplayName';
    nursery.failures.next(rename, { hold: true });
    const uri = buildUri('account', 'users/changeDisplayName');
    await FetchClient.post(uri, { newDisplayName: '小山' }, { timeout });

    const [first, second] = nursery.requests(rename);
    expect(second).toMatchObject({ headers: first?.headers, body: { newDisplayName: '小山' } });
    expect(second?.query._cr1).toMatch(/^[0-9a-z]+$/);
  });

  test('is known on Android, too, where it comes as a missing network', async () => {
    jest.replaceProperty(appInfo, 'isAndroid', true);
    const clock = jest.spyOn(performance, 'now').mockReturnValue(0);
    nursery.failures.next(TEAMS, { cut: true });
    await expect(getTeams()).rejects.toMatchObject({ code: 'ERR_NETWORK' });

    nursery.failures.next(TEAMS, { cut: true });
    const late = getTeams();
    clock.mockReturnValue(15_000);
    await late;
    expect(marks()).toEqual([undefined, undefined, expect.any(String)]);
  });

  test('is repeated three times a minute', async () => {
    nursery.failures.every(TEAMS, { hold: true });
    for (let time = 0; time < 4; time += 1) {
      await expect(getTeams({ timeout })).rejects.toMatchObject({ code: 'ECONNABORTED' });
    }
    expect(marks()).toHaveLength(2 + 2 + 2 + 1);
    expect(store.getState().noRetry).toBeGreaterThan(Date.now() + 590_000);
  });

  test('is not repeated when that is unwanted, nor when the app gave it up', async () => {
    nursery.failures.every(TEAMS, { hold: true });
    const post = getTeams({ timeout, headers: { ignoreRetry: true } });
    await expect(post).rejects.toMatchObject({ code: 'ECONNABORTED' });
    const aborted = getTeams({ signal: AbortSignal.timeout(timeout) });
    await expect(aborted).rejects.toMatchObject({ code: 'ERR_CANCELED' });
    expect(marks()).toEqual([undefined, undefined]);
  });
});

test('a refused token ends its own session only', async () => {
  await signIn();
  const held = nursery.failures.next(TEAMS, { hold: true, status: 401 });
  const late = getTeams();
  await signIn('teacher');
  held.lift();
  await expect(late).rejects.toThrow('401');
  expect(store.getState().auth.user?.email).toBe('teacher@hidamari.example');

  nursery.failures.next(TEAMS, { status: 401 });
  await expect(getTeams()).rejects.toThrow('401');
  expect(store.getState().auth.token).toBe('');
});

test('maintenance is told once at a time, in the words of the service if it has any', async () => {
  await signIn();
  const { alert } = window.device;
  nursery.failures.every(TEAMS, { status: 503, body: { title: '点検中' } });
  await Promise.allSettled([getTeams(), getTeams()]);
  expect(alert.current()).toMatchObject({
    title: '点検中',
    message: expect.stringContaining('ただいまメンテナンス中'),
  });
  alert.press('OK');
  expect(alert.current()).toBeUndefined();

  await getTeams().catch(() => {});
  expect(alert.current()).toBeDefined();
});

test('a web page is no answer, nothing is no text, and a failure tells no secrets', async () => {
  await signIn();
  nursery.failures.next(TEAMS, { status: 200, body: '<html>Wi-Fi</html>' });
  await expect(getTeams()).rejects.toThrow('web page');
  nursery.failures.next(TEAMS, { status: 200, body: 'OK' });
  await expect(getTeams()).resolves.toMatchObject({ data: 'OK' });
  nursery.failures.next(TEAMS, { status: 200 });
  await expect(getTeams()).resolves.toMatchObject({ data: null });

  nursery.failures.next(TEAMS, { status: 500, body: {} });
  const failure: unknown = await getTeams().catch((error: unknown) => error);
  expect(JSON.stringify(failure)).not.toContain(store.getState().auth.token);
});
