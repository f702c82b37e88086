import { fed, standIn } from './standIn';
import { LocationError, locationErrorCodes, type Location } from './types';

const { refused, unavailable, timeout } = locationErrorCodes;
const codes = [refused, unavailable, timeout];

const toError = ({ code, message }: GeolocationPositionError) =>
  new LocationError(codes.find((known) => known === code) ?? unavailable, message);

const browser: Location = {
  getCurrent: (request) =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(resolve, (error) => reject(toError(error)), {
        enableHighAccuracy: true,
        ...request,
      });
    }),
  watch(onPosition, onError) {
    const id = navigator.geolocation.watchPosition(
      onPosition,
      (error) => onError?.(toError(error)),
      { enableHighAccuracy: true },
    );
    return () => navigator.geolocation.clearWatch(id);
  },
};

export const location: Location = {
  getCurrent: (request) => (fed.get() ? standIn : browser).getCurrent(request),
  watch(onPosition, onError) {
    const stopFollowing = standIn.watch(onPosition, onError);
    const stopBrowser = browser.watch(
      (position) => !fed.get() && onPosition(position),
      (error) => !fed.get() && onError?.(error),
    );
    return () => {
      stopFollowing();
      stopBrowser();
    };
  },
};
export * from './types';
