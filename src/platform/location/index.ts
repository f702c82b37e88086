import {
  Location as system,
  LocationProfile,
  type Position,
  type PositionWatchError,
} from 'expo-location/next';
import { LocationError, locationErrorCodes, type DevicePosition, type Location } from './types';

const { refused, unavailable, timeout: late } = locationErrorCodes;
const profile = LocationProfile.AUTOMOTIVE_NAVIGATION;
const SECOND = 1000;
/** Android waits no longer, whatever it is told. */
const LONGEST = 30 * SECOND;

const toPosition = ({ coordinates, horizontalAccuracy, timestamp }: Position): DevicePosition => ({
  coords: { ...coordinates, accuracy: horizontalAccuracy },
  timestamp,
});

const toError = (error: unknown) => {
  const text = String(error);
  return new LocationError(/permission/i.test(text) ? refused : unavailable, text);
};

export const location: Location = {
  async getCurrent({ timeout = LONGEST, maximumAge = 0 } = {}) {
    const start = Date.now();
    const patience = Math.min(timeout, LONGEST);
    const request = { profile, timeout: patience / SECOND, maxCachedAge: maximumAge / SECOND };
    const position = await system.getPosition(request).catch((error: unknown) => {
      throw toError(error);
    });
    if (!position) throw new LocationError(unavailable, 'The device does not know where it is.');
    // Out of time, the system answers with whatever it still remembers.
    const isOut = Date.now() - start >= patience;
    if (isOut && position.timestamp < start - maximumAge) {
      throw new LocationError(late, 'No position came in time.');
    }
    return toPosition(position);
  },

  watch(onPosition, onError) {
    const fail = (error: unknown) => onError?.(toError(error));
    try {
      const watcher = system.watchPosition({
        profile,
        onPosition: (position) => onPosition(toPosition(position)),
        onError: ({ code, message }: PositionWatchError) => fail(`${code} ${message}`),
      });
      return () => watcher.dispose();
    } catch (error) {
      fail(error);
      return () => {};
    }
  },
};
export * from './types';
