import { location } from '@/platform/location';
import type { DevicePosition } from '@/platform/location/types';
import { getCurrentPositionWithRetry, type LocationManager } from './getCurrentPositionWithRetry';
import { GEO_OPTIONS } from './positionRequests';

const fix: DevicePosition = { coords: { latitude: 35, longitude: 139, accuracy: 5 }, timestamp: 1 };
const getCurrent = jest.spyOn(location, 'getCurrent');
afterEach(() => getCurrent.mockReset());

/** The device finds its position after so many failures. */
function search(failures: number, locationManager: LocationManager, abortSignal?: AbortSignal) {
  for (let count = 0; count < failures; count += 1) {
    getCurrent.mockRejectedValueOnce(new Error('No satellite.'));
  }
  getCurrent.mockResolvedValueOnce(fix);
  return getCurrentPositionWithRetry({ geoOptions: GEO_OPTIONS, locationManager, abortSignal });
}

test.each([
  [0, 'IOSLocationManager', 'IOSLocationManager', false],
  [1, 'GooglePlayService', 'GooglePlayService', false],
  [2, 'GooglePlayService', 'AndroidLocationManager', true],
] as const)('after %s failures of %s, %s finds it', async (failures, first, last, isForced) => {
  expect(await search(failures, first)).toEqual({ position: fix, locationManager: last });
  expect(getCurrent).toHaveBeenCalledTimes(failures + 1);
  expect(getCurrent.mock.lastCall?.[0]).toEqual({ ...GEO_OPTIONS, forceLocationManager: isForced });
});

test.each([
  [2, 'IOSLocationManager', 'locationManager:IOSLocationManager,attempts=2, time='],
  [3, 'GooglePlayService', 'locationManager:AndroidLocationManager,attempts=1, time='],
] as const)('gives up after %s failures of %s', async (failures, manager, message) => {
  await expect(search(failures, manager)).rejects.toThrow(message);
  expect(getCurrent).toHaveBeenCalledTimes(failures);
});

test('ends at once when nobody waits any more', async () => {
  const abort = new AbortController();
  getCurrent.mockReturnValueOnce(new Promise(() => {}));
  const found = search(0, 'GooglePlayService', abort.signal);
  abort.abort();
  await expect(found).rejects.toThrow('Location retrieval aborted');
  expect(getCurrent).toHaveBeenCalledTimes(1);
});
