import type { UseQueryResult } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { sleep } from '@/common/async';
import { buildUri, FetchClient } from '@/core/http';
import { punchSettingSlice, store } from '@/core/store';
import { nursery, renderHookWithApp, signIn } from '@/testing/nursery';
import { queryClient } from './queryClient';
import { useMutation } from './useMutation';
import { useQuery } from './useQuery';

const { device } = window;
const fail = (message: string) => async (): Promise<string> => {
  throw new Error(message);
};

test('failures at the same time raise one alert, the next one raises another', async () => {
  const onError = jest.fn();
  const { result } = await renderHookWithApp(() => ({
    kids: useQuery(['kids'], fail('園児'), { onError }),
    bus: useQuery(['bus'], fail('園バス'), { onError }),
    save: useMutation(fail('保存')),
    quiet: useMutation(fail('静か'), { onError }, false),
  }));
  await waitFor(() => expect(device.alert.current()).toMatchObject({ message: '園児' }));
  expect(onError).toHaveBeenCalledTimes(2);
  device.alert.press('OK');
  expect(device.alert.current()).toBeUndefined();

  await act(() => result.current.quiet.mutateAsync().catch(() => {}));
  expect(onError).toHaveBeenCalledTimes(3);
  await act(() => result.current.save.mutateAsync().catch(() => {}));
  await waitFor(() => expect(device.alert.current()).toMatchObject({ message: '保存' }));

  // What fails while the user reads says nothing new, also to whoever presses at once.
  await act(() => result.current.kids.refetch());
  await act(() => device.alert.press('OK'));
  await act(() => sleep(150));
  expect(device.alert.current()).toBeUndefined();
});

test('a locked station raises no alert that nobody would take away', async () => {
  store.dispatch(punchSettingSlice.actions.set({ lock: true }));
  const { result } = await renderHookWithApp(() => useQuery(['kids'], fail('園児')));
  await waitFor(() => expect(result.current.isError).toBe(true));
  await act(() => sleep(150));
  expect(device.alert.current()).toBeUndefined();
});

test('no such record is an answer, and selections never meet it', async () => {
  const onSuccess = jest.fn();
  const { result } = await renderHookWithApp(() =>
    useQuery(['kid'], async (): Promise<{ name: string } | undefined> => undefined, {
      select: ({ name }) => name,
      onSuccess,
    }),
  );
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(result.current.data).toBeUndefined();
  expect(onSuccess).toHaveBeenCalledWith(undefined);
  expect(device.alert.current()).toBeUndefined();
});

/** A screen is drawn anew only for what it reads. */
const look = <Data,>({ data, isError, refetch }: UseQueryResult<Data>) => ({
  data,
  isError,
  refetch,
});

test('an answer that one of the screens cannot read reaches the others', async () => {
  const answers: unknown[] = [{ kids: ['結衣'] }, { kids: null }, { kids: ['陽翔'] }];
  const fetch = async () => answers.shift() as { kids: string[] };
  const told = { onSuccess: jest.fn(), onError: jest.fn() };
  const { result } = await renderHookWithApp(() => ({
    whole: look(useQuery(['class'], fetch)),
    first: look(useQuery(['class'], fetch, { select: ({ kids }) => kids[0], ...told })),
  }));
  await waitFor(() => expect(result.current.first.data).toBe('結衣'));
  await act(() => result.current.whole.refetch());
  await waitFor(() => expect(result.current.first.isError).toBe(true));
  expect(result.current).toMatchObject({
    whole: { data: { kids: null }, isError: false },
    first: { data: '結衣' },
  });
  expect(told.onSuccess).toHaveBeenCalledTimes(1);
  expect(told.onError).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(device.alert.current()?.message).toContain('内部エラー'));
  device.alert.press('OK');
  await act(() => result.current.whole.refetch());
  await waitFor(() => expect(result.current.first.data).toBe('陽翔'));
});

test('an answer that no screen can read leaves the old one in place', async () => {
  const answers: unknown[] = [{ kids: ['結衣'] }, {}];
  const fetch = async () => answers.shift() as { kids: string[] };
  const { result } = await renderHookWithApp(() =>
    look(useQuery(['class'], fetch, { select: ({ kids }) => kids[0] })),
  );
  await waitFor(() => expect(result.current.data).toBe('結衣'));
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current.data).toBe('結衣');
  expect(queryClient.getQueryData(['class'])).toEqual({ kids: ['結衣'] });
});

test('maintenance needs no second message', async () => {
  await signIn();
  nursery.failures.every('GET teacher/team/list', { status: 503, body: {} });
  const fetch = () => FetchClient.get(buildUri('teachingV2', 'teacher/team/list'));
  const { result } = await renderHookWithApp(() => useQuery(['teams'], fetch));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(device.alert.current()?.title).toBe('メンテナンス中');
  device.alert.press('OK');
  expect(device.alert.current()).toBeUndefined();

  await act(() => result.current.refetch());
  expect(device.alert.current()?.title).toBe('メンテナンス中');
});
