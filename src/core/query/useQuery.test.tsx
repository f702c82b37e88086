import { act, waitFor } from '@testing-library/react-native';
import { renderHookWithApp } from '@/testing/nursery';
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
