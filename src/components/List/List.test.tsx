import { act, fireEvent, screen } from '@testing-library/react-native';
import { startTransition, Suspense, use, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { Text } from '@/components/Text';
import { press } from '@/testing/press';
import { renderWithApp } from '@/testing/renderWithApp';
import { List, type ListQuery } from '.';

const idle: ListQuery = {
  isLoading: false,
  isFetching: false,
  isRefetching: false,
  isError: false,
  error: null,
  refetch: jest.fn(),
};
const kids = ['花子', '太郎'];

const drawKid = ({ item, index }: { item: string; index: number }) => (
  <Text>{`${index + 1} ${item}`}</Text>
);
const KidList = ({ data = [], query }: { data?: string[]; query?: Partial<ListQuery> }) => (
  <List
    data={data}
    keyExtractor={(name) => name}
    query={{ ...idle, ...query }}
    renderItem={drawKid}
  />
);
const reload = () => fireEvent.press(screen.getByRole('button', { name: '再読み込み' }));

test('a list without rows says whether it loads, has failed or is empty', async () => {
  await renderWithApp(<KidList query={{ isLoading: true, isFetching: true }} />);
  expect(screen.getByLabelText('読み込み中です。')).toBeVisible();

  const refetch = jest.fn();
  await screen.rerender(
    <KidList query={{ isError: true, error: new Error('QK_NETWORK_ERROR'), refetch }} />,
  );
  expect(screen.getByText('ネットワークに接続していません。')).toBeVisible();
  await reload();
  expect(refetch).toHaveBeenCalledTimes(1);

  await screen.rerender(<KidList />);
  expect(screen.getByLabelText('データがありません。')).toBeVisible();
});

test('a further page that failed can be asked for again', async () => {
  const fetchNextPage = jest.fn();
  await renderWithApp(<KidList data={kids} query={{ isError: true, fetchNextPage }} />);
  fetchNextPage.mockClear();
  await reload();
  expect(fetchNextPage).toHaveBeenCalledTimes(1);
});

test('each end of the rows is asked for once, until they are loaded anew', async () => {
  const fetchNextPage = jest.fn();
  const draw = (data: string[], query?: Partial<ListQuery>) => (
    <KidList data={data} query={{ fetchNextPage, ...query }} />
  );
  const times = () => fetchNextPage.mock.calls.length;
  await renderWithApp(draw([...kids]));
  await screen.rerender(draw([...kids]));
  await screen.rerender(draw([...kids], { isError: true }));
  expect(times()).toBe(1);
  await screen.rerender(draw([...kids, '次郎']));
  expect(times()).toBe(2);
  await screen.rerender(draw([...kids, '次郎'], { isRefetching: true }));
  await screen.rerender(draw([...kids, '次郎']));
  expect(times()).toBeGreaterThan(2);
});

test('an end that is reached during a reload is asked for after it, once that has brought the rows', async () => {
  const fetchNextPage = jest.fn();
  const pages = [...kids, '次郎'];
  const draw = (data: string[], query: Partial<ListQuery>) =>
    screen.rerender(<KidList data={data} query={{ fetchNextPage, ...query }} />);
  await renderWithApp(<KidList data={pages} query={{ fetchNextPage }} />);
  fetchNextPage.mockClear();

  const hasFailed = { isError: true, isRefetchError: false };
  await draw(kids, { isRefetching: true });
  await draw(kids, hasFailed);
  await draw(kids, { ...hasFailed, isRefetching: true });
  expect(fetchNextPage).not.toHaveBeenCalled();
  await draw(kids, {});
  expect(fetchNextPage).toHaveBeenCalledTimes(1);
  await draw(kids, { isRefetching: true });
  await draw(kids, {});
  expect(fetchNextPage).toHaveBeenCalledTimes(2);
});

test('a row that moves is drawn again at its new place', async () => {
  await renderWithApp(<KidList data={kids} />);
  expect(screen.getByText('1 花子')).toBeVisible();
  await screen.rerender(<KidList data={['次郎', ...kids]} />);
  expect(screen.getByText('2 花子')).toBeVisible();
  expect(screen.getByText('3 太郎')).toBeVisible();
});

const never = new Promise<null>(() => undefined);
const Late = () => use(never);

/** Begins to draw a third kid, with something that never comes, and goes back to the two. */
function Interrupted() {
  const [names, setNames] = useState(kids);
  const [day, setDay] = useState(1);
  return (
    <Suspense>
      <Text onPress={() => startTransition(() => setNames([...kids, '次郎']))}>次</Text>
      <Text onPress={() => setDay(day + 1)}>翌日</Text>
      <List
        data={names}
        keyExtractor={(name) => name}
        renderItem={({ item }) => <Text>{`${item.trim()} ${day}日`}</Text>}
      />
      {names.length > kids.length && <Late />}
    </Suspense>
  );
}

test('a row that has gone while it was being drawn is no mistake', async () => {
  await renderWithApp(<Interrupted />);
  await press('次');
  await press('翌日');
  expect(screen.getByText('太郎 2日')).toBeVisible();
});

test('a row that is gone by the time that its size is told is no mistake', async () => {
  const sizes: ((event: object) => void)[] = [];
  const Row = ({ onLayout, children }: ViewProps) => {
    if (onLayout) sizes.push(onLayout as (event: object) => void);
    return <View onLayout={onLayout}>{children}</View>;
  };
  const draw = (data: string[]) => (
    <List
      CellRendererComponent={Row}
      data={data}
      keyExtractor={(name) => name}
      renderItem={drawKid}
    />
  );
  await renderWithApp(draw(kids));
  await screen.rerender(draw(['花子']));
  const layout = { x: 0, y: 0, width: 300, height: 40 };
  await act(async () => sizes.forEach((tell) => tell({ nativeEvent: { layout } })));
  expect(screen.getByText('1 花子')).toBeVisible();
});
