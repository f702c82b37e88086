import { patientWatch } from './patientWatch';
import { fed, standIn } from './standIn';
import { LocationError, locationErrorCodes, type Location } from './types';

const { refused, unavailable, timeout } = locationErrorCodes;
const codes = [refused, unavailable, timeout];

const toError = ({ code, message }: GeolocationPositionError) =>
  new LocationError(codes.find((known) => known === code) ?? unavailable, message);

const browser: Omit<Location, 'stopForgotten'> = {
  getCurrent: ({ timeout, maximumAge } = {}) =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(resolve, (error) => reject(toError(error)), {
        enableHighAccuracy: true,
        timeout,
        maximumAge,
      });
    }),
  watch: patientWatch(
    (onPosition, onError) => {
      const id = navigator.geolocation.watchPosition(
        onPosition,
        (error) => onError?.(toError(error)),
        { enableHighAccuracy: true },
      );
      return () => navigator.geolocation.clearWatch(id);
    },
    // A browser does not tell that from a passing loss.
    () => false,
  ),
};

export const location: Location = {
  getCurrent: (request) => (fed.get() ? standIn : browser).getCurrent(request),
  watch(onPosition, onError, request) {
    const stopFollowing = standIn.watch(onPosition, onError);
    const stopBrowser = browser.watch(
      (position) => !fed.get() && onPosition(position),
      (error) => !fed.get() && onError?.(error),
      request,
    );
    return () => {
      stopFollowing();
      stopBrowser();
    };
  },
  stopForgotten: standIn.stopForgotten,
};
export * from './types';
