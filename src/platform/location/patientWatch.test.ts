import { patientWatch } from './patientWatch';
import { type Location, LocationError, locationErrorCodes } from './types';

const { refused, unavailable } = locationErrorCodes;
beforeEach(() => jest.useFakeTimers());

function start({ isSwitchedOff = false, distanceFilter = 0 } = {}) {
  type Listeners = Parameters<Location['watch']>;
  let tell: Listeners[0] = () => {};
  let fail: NonNullable<Listeners[1]> = () => {};
  const device: Location['watch'] = (onPosition, onError = () => {}) => {
    tell = onPosition;
    fail = onError;
    return () => {};
  };
  const told: (number | string)[] = [];
  const stop = patientWatch(device, () => isSwitchedOff)(
    ({ coords }) => told.push(coords.latitude),
    ({ code }) => told.push(`error ${code}`),
    { distanceFilter },
  );
  return {
    told,
    stop,
    moveTo: (latitude: number) =>
      tell({ coords: { latitude, longitude: 139, accuracy: 5 }, timestamp: Date.now() }),
    fail: (code: 1 | 2 | 3) => fail(new LocationError(code, '')),
  };
}

test('tells a position only so many metres from the last one that it has told', () => {
  const { told, moveTo } = start({ distanceFilter: 30 });
  // A thousandth of a degree of latitude is 111 metres.
  for (const latitude of [35, 35.0002, 35.0003, 35.0004, 35.0005]) moveTo(latitude);
  expect(told).toEqual([35, 35.0003]);
});

test('bears a loss of signal as long as a tunnel may be', () => {
  const { told, moveTo, fail, stop } = start();
  fail(unavailable);
  jest.advanceTimersByTime(170_000);
  moveTo(35);
  jest.advanceTimersByTime(170_000);
  expect(told).toEqual([35]);
  fail(unavailable);
  fail(unavailable);
  jest.advanceTimersByTime(180_000);
  expect(told).toEqual([35, 'error 2']);
  fail(unavailable);
  stop();
  jest.advanceTimersByTime(180_000);
  expect(told).toHaveLength(2);
});

test('tells at once that the location is switched off or refused', () => {
  const off = start({ isSwitchedOff: true });
  off.fail(unavailable);
  expect(off.told).toEqual(['error 2']);
  const on = start();
  on.fail(refused);
  expect(on.told).toEqual(['error 1']);
});
