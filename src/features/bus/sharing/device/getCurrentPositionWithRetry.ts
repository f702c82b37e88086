import { dateFormat } from '@/common/dates';
import { location } from '@/platform/location';
import type { DevicePosition, PositionRequest } from '@/platform/location/types';

export type LocationManager = 'IOSLocationManager' | 'GooglePlayService' | 'AndroidLocationManager';

interface FoundPosition {
  position: DevicePosition;
  /** What has found it. */
  locationManager: LocationManager;
}

interface Search {
  geoOptions: PositionRequest;
  locationManager: LocationManager;
  abortSignal?: AbortSignal;
  retries?: number;
}

const aborted = () => new Error('Location retrieval aborted');

/** An answer that comes after the abort is left aside. */
const getPositionAsync = (options: PositionRequest, signal?: AbortSignal) =>
  new Promise<DevicePosition>((resolve, reject) => {
    signal?.addEventListener('abort', () => reject(aborted()), { once: true });
    location.getCurrent(options).then(resolve, reject);
  });

/** Asks again after a failure; at last Android's own location manager, where Google's finds nothing. */
export async function getCurrentPositionWithRetry({
  geoOptions,
  locationManager,
  abortSignal,
  retries,
}: Search): Promise<FoundPosition> {
  const limit = retries || 2;
  for (let attempt = 1; ; attempt += 1) {
    if (abortSignal?.aborted) throw aborted();
    try {
      // Each attempt begins after the last one has failed.
      // oxlint-disable-next-line no-await-in-loop
      return { position: await getPositionAsync(geoOptions, abortSignal), locationManager };
    } catch (error) {
      if (attempt < limit) continue;
      if (locationManager === 'GooglePlayService') break;
      const time = dateFormat(new Date(), 'HH:mm:ss');
      const message = error instanceof Error ? error.message : String(error);
      throw new Error(
        `locationManager:${locationManager},attempts=${attempt}, time=${time}, message: ${message} `,
        { cause: error },
      );
    }
  }
  return getCurrentPositionWithRetry({
    geoOptions: { ...geoOptions, forceLocationManager: true },
    locationManager: 'AndroidLocationManager',
    abortSignal,
    retries: 1,
  });
}
