import { Location as system, LocationProfile, LocationProvider } from 'expo-location/next';
import { Platform } from 'react-native';
import { patientWatch } from './patientWatch';
import { toError, toPosition } from './readDevice';
import { type Location, LocationError, locationErrorCodes, type WatchRequest } from './types';
import { stopBackgroundUpdates, watchDevice } from './watchDevice';

const { unavailable, timeout: late } = locationErrorCodes;
const SECOND = 1000;
/** Android waits no longer, whatever it is told. */
const LONGEST = 30 * SECOND;

function chooseProvider({ forceLocationManager }: Pick<WatchRequest, 'forceLocationManager'>) {
  if (Platform.OS !== 'android') return;
  const { Android, Gms, Fallback } = LocationProvider;
  if (forceLocationManager === undefined) system.setLocationProvider(Fallback([Gms(), Android()]));
  else system.setLocationProvider(forceLocationManager ? Android() : Gms());
}

const isSwitchedOff = () => !system.hasLocationServicesEnabled();

export const location: Location = {
  async getCurrent(request = {}) {
    const { timeout = LONGEST, maximumAge = 0, showLocationDialog, forceRequestLocation } = request;
    chooseProvider(request);
    if (Platform.OS === 'android' && showLocationDialog && isSwitchedOff()) {
      const isOn = await system.enableLocationServices().catch(() => false);
      if (!isOn && !forceRequestLocation) {
        throw new LocationError(unavailable, 'The location is switched off.');
      }
    }
    const start = Date.now();
    const patience = Math.min(timeout, LONGEST);
    const position = await system
      .getPosition({
        profile: LocationProfile.AUTOMOTIVE_NAVIGATION,
        timeout: patience / SECOND,
        maxCachedAge: maximumAge / SECOND,
      })
      .catch((error: unknown) => {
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

  watch: patientWatch((onPosition, onError, request = {}) => {
    chooseProvider(request);
    return watchDevice(onPosition, onError, request);
  }, isSwitchedOff),

  stopForgotten: stopBackgroundUpdates,
};
export * from './types';
