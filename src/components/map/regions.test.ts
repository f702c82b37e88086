import {
  getRegionOfCoordinates,
  getRegionOfNums,
  isRegionRangeTooLarge,
  JapanRegion,
  overRegion,
} from '.';

const tokyo = { latitude: 35, longitude: 139 };
const view = { ...tokyo, latitudeDelta: 0.2, longitudeDelta: 0.4 };

test('a region holds its points, and at least two kilometres', () => {
  expect(getRegionOfCoordinates([tokyo])).toEqual({
    ...tokyo,
    latitudeDelta: 0.018,
    longitudeDelta: 0,
  });
  const region = getRegionOfCoordinates([tokyo, { latitude: 35.1, longitude: 139.2 }]);
  expect(region.latitude).toBeCloseTo(35.05);
  expect(region.longitude).toBeCloseTo(139.1);
  expect(region.latitudeDelta).toBeCloseTo(0.1);
  expect(region.longitudeDelta).toBeCloseTo(0.2);
  expect(() => getRegionOfNums([])).toThrow('list must not empty');
});

test.each([
  ['on the edge', { latitude: 35.1, longitude: 139.2 }, false],
  ['too far north', { latitude: 35.11, longitude: 139 }, true],
  ['too far west', { latitude: 35, longitude: 138.79 }, true],
])('a point %s', (_, point, isOutside) => expect(overRegion(view, point)).toBe(isOutside));

test.each([
  ['three times in both directions', 3, 3, true],
  ['three times as tall, twice as wide', 3, 2, false],
  ['without bounds', Number.MAX_VALUE, 1, true],
])('a view that is %s', (_, tall, wide, isTooLarge) => {
  const fitRegion = { ...tokyo, latitudeDelta: 1, longitudeDelta: 1 };
  const viewRegion = { ...tokyo, latitudeDelta: tall, longitudeDelta: wide };
  expect(isRegionRangeTooLarge({ fitRegion, viewRegion })).toBe(isTooLarge);
});

test('a map without points begins with Japan', () => {
  const osaka = { latitude: 34.7, longitude: 135.5 };
  expect([tokyo, osaka].some((city) => overRegion(JapanRegion, city))).toBe(false);
});
