import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '@/common/async';
import { busLocationSlice, store } from '@/core/store';
import { answerAlert } from '@/testing/alerts';
import { nursery, renderWithApp, settle, signIn } from '@/testing/nursery';
import { press } from '@/testing/press';
import { buses } from '../../../../../service/data/buses';
import { leavesOn } from '../../../../../service/features/leaves/attendance';
import { BusLocation } from '.';

const { setCurrentPosition, setLocatedBus } = busLocationSlice.actions;
const { map, network } = window.device;

const moveTo = (latitude: number) =>
  act(() => store.dispatch(setCurrentPosition({ latitude, longitude: 139.7 })));
const latitudes = () => map.moves().map(({ region }) => Math.round(region.latitude * 1000) / 1000);

async function open() {
  await signIn();
  store.dispatch(
    setLocatedBus({ batchId: '1', id: 7001, direction: 'goSchool', name: '', stopTime: '' }),
  );
  const app = await renderWithApp(<BusLocation />);
  await settle();
  await act(() => map.props().onMapReady?.());
  return app;
}

test('the map follows the bus, but leaves the teacher time to look around', async () => {
  await open();
  expect(screen.getByText('現在位置取得中...')).toBeVisible();
  await moveTo(35.7);
  expect(await screen.findByText('位置共有中')).toBeVisible();
  expect(latitudes()).toEqual([35.7]);
  expect(map.markers().map(({ title }) => title)).toEqual(
    expect.arrayContaining(['うさぎバス', '駅前ロータリー', '市民プール前']),
  );

  const now = jest.spyOn(Date, 'now');
  await moveTo(35.71);
  await act(() => map.props().onRegionChangeStart?.(map.props().initialRegion, {}));
  await moveTo(35.72);
  await act(() => map.props().onRegionChangeComplete?.(map.props().initialRegion, {}));
  await moveTo(35.73);
  expect(latitudes()).toEqual([35.7, 35.71]);
  now.mockRestore();
  await act(() => sleep(3100));
  await moveTo(35.74);
  expect(latitudes().at(-1)).toBe(35.74);
  await press('園バス');
  expect(latitudes()).toHaveLength(4);
});

test('the picked station moves the map and brings its riders', async () => {
  await open();
  await moveTo(35.7);
  expect(screen.getByRole('button', { name: '＜ 前へ' })).toBeDisabled();
  await press('次へ ＞');
  expect(store.getState().busLocation.stationId).toBe(70011);
  expect(latitudes().at(-1)).toBe(35.694);

  const { kids } = nursery.data;
  const away = kids.find(
    ({ id, busId, busStationId }) =>
      busId === 7001 && busStationId && leavesOn(nursery.data, id, '2026-06-10').length > 0,
  );
  const station = buses[0]?.stations.find(({ id }) => id === away?.busStationId);
  const riders = kids.filter(({ busStationId }) => busStationId === station?.id);
  await press(new RegExp(station?.name ?? ''));
  await fireEvent.press(screen.getByRole('tab', { name: 'リスト' }));
  expect(await screen.findByText(new RegExp(`^人数:${riders.length}人 欠席:\\d人$`))).toBeVisible();
  expect(screen.getByText(away?.name ?? '')).toBeVisible();

  await act(() => network.set(false));
  expect(screen.getByText('ネット接続不安定')).toBeVisible();
  await act(() => network.set(true));
});

test('a stop leads back to the buses and leaves nothing to see', async () => {
  const { opened } = await open();
  await press('共有中止');
  await answerAlert('位置共有を終了して');
  await waitFor(() => expect(opened).toEqual([{ name: 'bus', params: undefined }]));
  expect(screen.queryByText('駅前ロータリー')).toBeNull();
  expect(screen.getByLabelText('データがありません。')).toBeVisible();
});
