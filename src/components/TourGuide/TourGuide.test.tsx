import { act, screen, waitFor } from '@testing-library/react-native';
import { initBizLog } from '@/common/bizLog';
import { Text } from '@/components/Text';
import { introGuideSlice, store } from '@/core/store';
import { press } from '@/testing/press';
import { renderWithApp } from '@/testing/renderWithApp';
import { GuideButton, TourGuideProvider, useTourGuideControllerWithConfig } from '.';

const steps = [
  { id: 'search', i18n: 'Search here' },
  { id: 'filter', i18n: 'Filter here' },
  { id: 'add', i18n: 'Add here' },
];
const saveLog = jest.fn(async () => {});

function NoticeScreen({ zones }: { zones: string[] }) {
  const { start, TourGuideZone } = useTourGuideControllerWithConfig('notice', steps);
  return (
    <>
      <GuideButton onPress={start} />
      {zones.map((id) => (
        <TourGuideZone key={id} id={id}>
          <Text>{id}</Text>
        </TourGuideZone>
      ))}
    </>
  );
}

const open = (zones: string[]) =>
  renderWithApp(
    <TourGuideProvider>
      <NoticeScreen zones={zones} />
    </TourGuideProvider>,
  );
const buttons = () =>
  screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);

beforeEach(() => {
  saveLog.mockClear();
  initBizLog(() => ({}), saveLog);
});

test('a tour goes through the zones on screen in the order of its steps', async () => {
  await open(['add', 'search']);
  await press('操作ガイド');
  expect(screen.getByText('Search here')).toBeTruthy();
  expect(buttons()).toEqual(['操作ガイド', 'スキップ', '次へ']);

  await press('次へ');
  expect(screen.getByText('Add here')).toBeTruthy();
  expect(buttons()).toEqual(['操作ガイド', '前へ', '閉じる']);

  await press('前へ');
  expect(screen.getByText('Search here')).toBeTruthy();
  await press('スキップ');
  expect(screen.queryByText('Search here')).toBeNull();
  await waitFor(() =>
    expect(saveLog.mock.calls).toEqual([
      [expect.objectContaining({ startContent: '{"操作ガイド表示":"notice"}' })],
    ]),
  );
});

test('without the guide option nothing starts a tour, until the option is back', async () => {
  await open(['search']);
  await act(() => store.dispatch(introGuideSlice.actions.set(false)));
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByText('search')).toBeTruthy();

  await act(() => store.dispatch(introGuideSlice.actions.set(true)));
  await press('操作ガイド');
  expect(buttons()).toEqual(['操作ガイド', '閉じる']);
});

test('a screen without a step on it starts nothing and logs nothing', async () => {
  await open([]);
  await press('操作ガイド');
  expect(buttons()).toEqual(['操作ガイド']);
  expect(saveLog).not.toHaveBeenCalled();
});
