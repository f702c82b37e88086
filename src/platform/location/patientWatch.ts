import { runDueTimers, startTimer } from '../timers';
import { type DevicePosition, type Location, locationErrorCodes } from './types';

type Watch = Location['watch'];
type Coords = DevicePosition['coords'];

/** Longer than any tunnel. */
const PATIENCE = 3 * 60_000;
const EARTH_RADIUS = 6_371_000;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** In metres; exact enough for what lies near. */
function distanceBetween(one: Coords, other: Coords) {
  const north = toRadians(other.latitude - one.latitude);
  const middle = toRadians((other.latitude + one.latitude) / 2);
  const east = toRadians(other.longitude - one.longitude) * Math.cos(middle);
  return EARTH_RADIUS * Math.hypot(north, east);
}

/** Makes of a device's own watch one that tells only real moves and real failures. */
export const patientWatch =
  (watch: Watch, isSwitchedOff: () => boolean): Watch =>
  (onPosition, onError, request = {}) => {
    let last: Coords | undefined;
    let cancelLoss: (() => void) | undefined;
    function endLoss() {
      cancelLoss?.();
      cancelLoss = undefined;
    }

    const stop = watch(
      (position) => {
        endLoss();
        runDueTimers();
        const { distanceFilter = 0 } = request;
        if (last && distanceBetween(last, position.coords) < distanceFilter) return;
        last = position.coords;
        onPosition(position);
      },
      (error) => {
        if (error.code !== locationErrorCodes.unavailable || isSwitchedOff()) onError?.(error);
        else cancelLoss ??= startTimer(() => onError?.(error), PATIENCE);
      },
      request,
    );
    return () => {
      endLoss();
      stop();
    };
  };
