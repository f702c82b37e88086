import { act, screen, waitFor } from '@testing-library/react-native';
import { authSlice, store } from '@/core/store';
import { useContextQuery } from '@/core/teacher';
import { answerAlert } from '@/testing/alerts';
import { nursery, renderHookWithApp, signIn } from '@/testing/nursery';
import { findAndPress } from '@/testing/press';
import { findInstitution, openSignedOut, signInAs } from './testing';

const PROFILE = 'GET profile/zt/user';
const CONTEXT_STRING = 'POST zt/x-zr-context';

const { setToken } = authSlice.actions;
const loggedOperations = () =>
  nursery
    .requests('POST startOperationLog')
    .map(({ body }) => JSON.parse((body as { startContent: string }).startContent).operation);

/** What a sign-in that broke off leaves behind. */
async function keepOnlyToken() {
  await signIn();
  const { token } = store.getState().auth;
  await act(() => {
    store.dispatch(authSlice.actions.clear());
    store.dispatch(setToken(token));
  });
}

test('with several institutions nothing happens until one is pressed', async () => {
  await openSignedOut();
  await signInAs('several');
  expect(await screen.findByText('宮本 奈緒子さん、ようこそ！')).toBeVisible();
  expect(screen.getByText('000000')).toBeVisible();
  expect(nursery.requests(CONTEXT_STRING)).toEqual([]);
  await findAndPress(/みなと保育所/);
  expect(await findInstitution()).toBe('みなと保育所');
  await waitFor(() => expect(loggedOperations()).toEqual(['goSchool']));
});

test('an institution that could not be entered can be pressed again', async () => {
  await keepOnlyToken();
  nursery.failures.next(CONTEXT_STRING, { cut: true });
  await openSignedOut();
  await answerAlert('処理がタイムアウトしました');
  await findAndPress(/ひだまりこども園/);
  expect(await findInstitution()).toBe('ひだまりこども園');
  await waitFor(() => expect(loggedOperations()).toEqual(['init', 'goSchool']));
});

test('a session that only lacks its context is completed without asking', async () => {
  await signIn('several');
  const { token, user, institution } = store.getState().auth;
  await act(() => {
    store.dispatch(authSlice.actions.clear());
    store.dispatch(setToken(token));
    if (user) store.dispatch(authSlice.actions.setUser(user));
    if (institution) store.dispatch(authSlice.actions.setInstitution(institution));
  });
  const held = nursery.failures.every(PROFILE, { hold: true });
  await openSignedOut();
  await waitFor(() => expect(store.getState().auth.xZrContext).not.toBeNull());
  await waitFor(() => expect(loggedOperations()).toEqual(['v202311Upgrade']));
  held.lift();
});

test('an account that cannot be read can be read again, or make room for another', async () => {
  await keepOnlyToken();
  const failing = nursery.failures.every(PROFILE, { status: 500, body: {} });
  await openSignedOut();
  await answerAlert('内部エラーが発生しました');
  await findAndPress('再読み込み');
  await answerAlert('内部エラーが発生しました');
  await findAndPress('ログアウト');
  expect(await screen.findByTestId('loginEmail')).toBeVisible();
  expect(store.getState().auth.token).toBe('');

  failing.lift();
  await signInAs('principal');
  expect(await findInstitution()).toBe('ひだまりこども園');
});

test.each([PROFILE, CONTEXT_STRING])(
  'a token refused by %s leads to the sign-in',
  async (request) => {
    await keepOnlyToken();
    nursery.failures.every(request, { status: 401, body: {} });
    await openSignedOut();
    expect(await screen.findByTestId('loginEmail')).toBeVisible();
    expect(screen.queryByText('読み込み中です。')).toBeNull();
    expect(loggedOperations()).toEqual([]);
  },
);

test('an institution that turned the account away is not entered by itself', async () => {
  await signIn('principal');
  nursery.failures.next('GET teacher/zt/context', { body: { data: { teacher: null } } });
  const { unmount } = await renderHookWithApp(() => useContextQuery());
  await waitFor(() => expect(store.getState().auth.institution).toBeNull());
  await unmount();

  await openSignedOut();
  await findAndPress(/ひだまりこども園/);
  expect(await findInstitution()).toBe('ひだまりこども園');
  await waitFor(() => expect(loggedOperations()).toEqual(['goSchool']));
});
