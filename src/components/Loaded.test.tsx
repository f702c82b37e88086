import { act, screen } from '@testing-library/react-native';
import { sleep } from '@/common/async';
import { Text } from '@/components/Text';
import { useQuery } from '@/core/query';
import { renderWithApp } from '@/testing/renderWithApp';
import { Loaded } from './Loaded';

const reload = () => screen.queryByRole('button', { name: '再読み込み' });
const failed = { error: new Error('QK_NETWORK_ERROR') };

test('a record stays in sight whatever becomes of its reload, and a missing one says why', async () => {
  const draw = (query: { data?: string[]; error?: Error; isFetching?: boolean }) => (
    <Loaded query={{ data: undefined, error: null, isFetching: false, refetch() {}, ...query }}>
      {(names) => <Text>{names.join()}</Text>}
    </Loaded>
  );
  await renderWithApp(draw({ isFetching: true }));
  expect(screen.getByLabelText('読み込み中です。')).toBeVisible();
  await screen.rerender(draw(failed));
  expect(screen.getByText('ネットワークに接続していません。')).toBeVisible();
  expect(reload()).toBeVisible();
  await screen.rerender(draw({ data: [] }));
  expect(screen.getByLabelText('データがありません。')).toBeVisible();

  for (const state of [{}, { isFetching: true }, failed]) {
    await screen.rerender(draw({ data: ['花子'], ...state }));
    expect(screen.getByText('花子')).toBeVisible();
    expect(reload() !== null).toBe(state === failed);
  }
});

test('what fails beside a failure that the screen tells already raises no dialog', async () => {
  function Screen() {
    const fail = (delay: number) => async () => {
      await sleep(delay);
      throw new Error('QK_NETWORK_ERROR');
    };
    useQuery(['badge'], fail(80));
    return <Loaded query={useQuery(['names'], fail(0))}>{() => null}</Loaded>;
  }
  await renderWithApp(<Screen />);
  await act(() => sleep(300));
  expect(screen.getByText('ネットワークに接続していません。')).toBeVisible();
  expect(window.device.alert.current()).toBeUndefined();
});
