import {
  defineLocationTask,
  Location as system,
  LocationProfile,
  LocationUpdatesHandle,
  type Position,
} from 'expo-location/next';
import { Platform } from 'react-native';
import { createListeners } from '../listeners';
import { toError, toPosition } from './readDevice';
import type { Location } from './types';

const profile = LocationProfile.AUTOMOTIVE_NAVIGATION;
const positions = createListeners<[Position]>();
const failures = createListeners<[unknown]>();

// Only iOS delivers positions in the background that way, and wants to know it from the first moment.
if (Platform.OS === 'ios') {
  defineLocationTask({ onPosition: positions.tell, onError: failures.tell });
}

const followInBackground: Location['watch'] = (onPosition, onError) => {
  const handle = new LocationUpdatesHandle().withProfile(profile);
  const stops = [
    positions.add((position) => onPosition(toPosition(position))),
    failures.add((error) => onError?.(toError(error))),
  ];
  handle.start().catch(failures.tell);
  return () => {
    for (const stop of stops) stop();
    if (positions.isEmpty()) void stopBackgroundUpdates();
  };
};

export async function stopBackgroundUpdates() {
  if (Platform.OS !== 'ios') return;
  const handle = new LocationUpdatesHandle();
  if (await handle.hasStarted()) await handle.stop();
}

/** On Android it goes on in the background as long as a foreground service runs. */
const followOnScreen: Location['watch'] = (onPosition, onError, { interval } = {}) => {
  const fail = (error: unknown) => onError?.(toError(error));
  try {
    const watcher = system.watchPosition({
      profile,
      onPosition: (position) => onPosition(toPosition(position)),
      onError: ({ code, message }) => fail(`${code} ${message}`),
    });
    if (interval !== undefined) watcher.withInterval(interval / 1000).restart();
    return () => watcher.dispose();
  } catch (error) {
    fail(error);
    return () => {};
  }
};

export const watchDevice: Location['watch'] = (onPosition, onError, request = {}) => {
  const isForBackground = Platform.OS === 'ios' && request.showsBackgroundLocationIndicator;
  const follow = isForBackground ? followInBackground : followOnScreen;
  return follow(onPosition, onError, request);
};
