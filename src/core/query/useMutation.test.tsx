import { act, waitFor } from '@testing-library/react-native';
import { initBizLog } from '@/common/bizLog';
import { Refusal } from '@/core/http';
import { useLeaveScreen } from '@/core/navigation';
import { authSlice, store } from '@/core/store';
import { renderHookWithApp, settle, signIn } from '@/testing/nursery';
import { type MutationOptions, useMutation } from './useMutation';
import { useQuery } from './useQuery';

const { device } = window;
const entry = () => ({ module: 'お知らせ', operation: '削除', content: { タイトル: '遠足' } });
const refusals = (msgKey: string) => (msgKey === 'NOTICE_SENT' ? 'QK_DATA_NOT_EXIST' : undefined);

/** A list and the operation that changes it; `answer` ends what is being carried out. */
async function showNotices(options: MutationOptions<void, void, unknown> = {}) {
  const counts = { asked: 0, carriedOut: 0 };
  const written: unknown[] = [];
  initBizLog(
    () => ({}),
    ({ startContent, endContent }) => written.push(JSON.parse(endContent ?? startContent ?? '')),
  );
  let end: (error?: Error) => void = () => {};
  const { result, unmount } = await renderHookWithApp(() => ({
    list: useQuery(['notices'], async () => (counts.asked += 1)),
    remove: useMutation(
      () => {
        counts.carriedOut += 1;
        return new Promise<void>((resolve, reject) => {
          end = (error) => (error ? reject(error) : resolve());
        });
      },
      { refreshes: [['notices']], refusals, log: entry, ...options },
    ),
  }));
  await settle();
  return {
    counts,
    written,
    leave: unmount,
    press: () => act(async () => result.current.remove.mutate()),
    async answer(error?: Error) {
      await act(async () => end(error));
      await settle();
    },
  };
}

test.each([
  ['a success', undefined, [{ 結果: '成功' }], undefined],
  [
    'a refusal with a text',
    new Refusal({ msgKey: 'NOTICE_SENT' }),
    [{ 結果: '失敗：データが存在しません。' }],
    'データが存在しません。',
  ],
  [
    'a refusal that names a text itself',
    new Refusal({ msgKey: 'QK_DATA_NOT_EXIST' }),
    [{ 結果: '失敗：データが存在しません。' }],
    'データが存在しません。',
  ],
  [
    'a refusal without one',
    new Refusal({ msgKey: 'ODD' }),
    [{ 結果: '失敗：' }],
    '内部エラーが発生しました、後で再試行してください。',
  ],
  ['no answer', new Error('切れました。'), [], '切れました。'],
])('%s is written down, told and followed by fresh data', async (_, error, ends, alert) => {
  const { counts, written, press, answer } = await showNotices();
  await press();
  await answer(error);
  const { content } = entry();
  expect(written).toEqual([content, ...ends.map((result) => ({ ...content, ...result }))]);
  expect(device.alert.current()?.message).toBe(alert);
  expect(counts.asked).toBe(2);
});

test('a second press counts for nothing until the first one has its answer', async () => {
  const { counts, press, answer } = await showNotices();
  await press();
  await press();
  expect(counts.carriedOut).toBe(1);
  await answer(new Error('切れました。'));
  await press();
  await answer();
  expect(counts.carriedOut).toBe(2);
});

test('what cannot be read again after a write does not pass for its failure', async () => {
  const answers = [async () => ['遠足']];
  const cut = () => Promise.reject(new Error('切れました。'));
  const { result } = await renderHookWithApp(() => ({
    list: useQuery(['letters'], () => (answers.shift() ?? cut)()),
    send: useMutation(async () => undefined, { refreshes: [['letters']] }),
  }));
  await waitFor(() => expect(result.current.list.data).toEqual(['遠足']));
  await act(async () => result.current.send.mutate());
  await waitFor(() =>
    expect(device.alert.current()?.message).toBe(
      '操作は完了しましたが、最新の情報を読み込めませんでした。',
    ),
  );
  await act(() => device.alert.press('OK'));
  await act(() => result.current.list.refetch());
  await waitFor(() => expect(device.alert.current()?.message).toBe('切れました。'));
});

test('an impatient press does not begin anew what has just closed its screen', async () => {
  let carriedOut = 0;
  const { result } = await renderHookWithApp(() =>
    useMutation(async () => (carriedOut += 1), {
      onSuccess: useLeaveScreen().leaveScreen,
    }),
  );
  await act(async () => result.current.mutate());
  expect(result.current.isSuccess).toBe(true);
  await act(async () => result.current.mutate());
  expect(carriedOut).toBe(1);
});

test.each([
  { what: 'that the work was not done', text: '切れました。' },
  { what: 'nothing of what was only read', options: { isReading: true } },
  { what: 'nothing as whoever signs in next', isSignedOut: true },
])('whoever has left the screen is told $what', async ({ text, options, isSignedOut }) => {
  await signIn();
  const { press, leave, answer } = await showNotices(options);
  await press();
  if (isSignedOut) await act(() => store.dispatch(authSlice.actions.clear()));
  await leave();
  if (isSignedOut) store.dispatch(authSlice.actions.setToken('next'));
  await answer(new Error('切れました。'));
  expect(device.alert.current()?.message).toBe(text);
});
