import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';
import { Provider } from 'react-redux';
import { Text } from '@/components/Text';
import { store } from '@/core/store';
import * as platform from '@/platform/map/DeviceMap';
import {
  getRegionOfCoordinates,
  JapanRegion,
  MapView,
  type MapViewHandle,
  type MapViewProps,
  Marker,
} from '.';

const { map } = window.device;
const bus = { latitude: 35, longitude: 139 };
const near = { latitude: 35.001, longitude: 139.001 };
const far = { latitude: 35.5, longitude: 139 };
const view = { ...bus, latitudeDelta: 0.02, longitudeDelta: 0.02 };

const draw = (element: ReactElement) =>
  render(element, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
const show = (elementsAutoFitted: MapViewProps['elementsAutoFitted']) =>
  screen.rerender(<MapView elementsAutoFitted={elementsAutoFitted} />);
const targets = () => map.moves().map(({ region }) => region.latitude);

test('begins with Japan, or with what it is to keep in sight', async () => {
  await draw(<MapView elementsAutoFitted={[]} />);
  expect(map.props().initialRegion).toEqual(JapanRegion);
  await screen.unmount();
  await draw(<MapView elementsAutoFitted={[bus]} />);
  expect(map.props().initialRegion).toEqual(getRegionOfCoordinates([bus]));
});

test('follows a bus only when it leaves the view, and never against the user', async () => {
  await draw(<MapView elementsAutoFitted={[bus]} />);
  await act(() => map.props().onMapReady?.());
  await act(() => map.props().onRegionChangeComplete?.(view, {}));
  const before = map.moves().length;
  await show([near]);
  await show([]);
  expect(map.moves()).toHaveLength(before);

  await act(() => map.props().onRegionChange?.(view, { isGesture: true }));
  await show([far]);
  expect(map.moves()).toHaveLength(before);

  await act(() => map.props().onRegionChangeComplete?.(view, { isGesture: true }));
  await show([{ ...far }]);
  expect(targets().slice(before)).toEqual([far.latitude]);

  await act(() =>
    map.props().onRegionChangeComplete?.({ ...far, latitudeDelta: 5, longitudeDelta: 5 }, {}),
  );
  await show([{ ...far }]);
  expect(targets().slice(before)).toEqual([far.latitude, far.latitude]);
});

test('a button brings the bus back, also while the map is held', async () => {
  const handle = createRef<MapViewHandle>();
  await draw(<MapView ref={handle} />);
  await act(() => map.props().onPanDrag?.());
  handle.current?.fitToCoordinates([]);
  handle.current?.fitToCoordinates([bus], { animated: true });
  expect(map.moves()).toEqual([{ region: getRegionOfCoordinates([bus]), duration: 1000 }]);
});

test('a map that does not come leaves the rest of its screen, and can be asked for again', async () => {
  const reportError = jest.spyOn(console, 'error').mockImplementation(() => {});
  const missing = Object.assign(new Error('map.js'), { name: 'AsyncRequireError' });
  const { DeviceMap } = platform;
  const draws = jest.spyOn(platform, 'DeviceMap').mockImplementation(() => {
    throw missing;
  });
  await draw(
    <>
      <Text>共有中止</Text>
      <MapView elementsAutoFitted={[far]} />
    </>,
  );
  expect(screen.getByText('ネットワークに接続していません。')).toBeVisible();
  expect(screen.getByText('共有中止')).toBeVisible();
  draws.mockImplementation(DeviceMap);
  await fireEvent.press(screen.getByRole('button', { name: '再読み込み' }));
  expect(map.props().initialRegion).toEqual(getRegionOfCoordinates([far]));
  draws.mockRestore();
  reportError.mockRestore();
});

test('a marker needs a place, and is drawn anew for its first five seconds', async () => {
  jest.useFakeTimers();
  await draw(
    <MapView>
      <Marker name="さくら号">
        <Text>さくら号</Text>
      </Marker>
      <Marker coordinate={bus} name="もも号" zIndex={0}>
        <Text>もも号</Text>
      </Marker>
    </MapView>,
  );
  expect(screen.queryByText('さくら号')).toBeNull();
  expect(map.markers()).toMatchObject([{ title: 'もも号', zIndex: 2, tracksViewChanges: true }]);
  await act(() => jest.advanceTimersByTime(5000));
  expect(map.markers()).toMatchObject([{ tracksViewChanges: false }]);
});
