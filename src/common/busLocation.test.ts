import {
  busLocation,
  compressGeo,
  compressTime,
  decompressTime,
  getBusFirebasePath,
  getBusStatus,
  getInstitutionFirebasePath,
  parseBusLocationDBData,
  parseInstitutionDBData,
} from './busLocation';
import { Geohash } from './geohash';

const NOW = Date.UTC(2024, 4, 1);

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
});

test('ids and times travel in base 36', () => {
  expect(getBusFirebasePath(1234, 10)).toBe('ya/a');
  expect(getInstitutionFirebasePath(35)).toBe('z');
  expect(compressTime(0)).toBe('0');
  expect(decompressTime(compressTime(new Date(NOW)))).toBe(NOW);
});

test('a record holds a position, a time and a route', () => {
  const position = { latitude: 35.68123456, longitude: 139.76712345 };
  const location = parseBusLocationDBData({ g: compressGeo(position), t: compressTime(NOW), r: 1 });
  expect(location).toMatchObject({ time: NOW, route: 1 });
  expect(location?.latLng?.latitude).toBeCloseTo(position.latitude, 6);
  expect(location?.latLng?.longitude).toBeCloseTo(position.longitude, 6);
});

test('a broken record leaves the other buses on the map', () => {
  const t = compressTime(NOW);
  const buses = parseInstitutionDBData({
    a: { t, g: 'xn76urx6' },
    b: { t, g: 'not a position' },
    c: { g: 'xn76urx6' },
    d: null,
  });
  expect(buses.map(({ busId }) => busId)).toEqual([10, 11]);
  expect(buses.map(({ location }) => getBusStatus(location))).toEqual(['sharing', 'notSharing']);
  expect(parseInstitutionDBData(null)).toEqual([]);
});

test('the keys of a node that comes as a list are in base 36 too', () => {
  const node = [];
  node[10] = { t: compressTime(NOW) };
  node[12] = null;
  expect(parseInstitutionDBData(node).map(({ busId }) => busId)).toEqual([36]);
});

test.each([
  [-60, undefined, 'sharing'],
  [300, undefined, 'sharing'],
  [301, undefined, 'overdue'],
  [301, 0, 'overdue'],
  [11, 10, 'overdue'],
])('a record %d seconds old with the limit %s is %s', (age, limit, status) => {
  const location = { time: NOW - age * 1000, latLng: { latitude: 35, longitude: 139 } };
  expect(getBusStatus(location, limit)).toBe(status);
  expect(busLocation.getValidGeo(location, limit)).toBe(
    status === 'sharing' ? location.latLng : undefined,
  );
});

test('geohash', () => {
  expect(Geohash.encode(57.64911, 10.40744, 11)).toBe('u4pruydqqvj');
  expect(Geohash.decode('U4pruydqqvj')).toEqual({ lat: 57.6491106, lon: 10.4074397 });
  expect(Geohash.decode('s')).toEqual({ lat: 23, lon: 23 });
  expect(Geohash.decode('7')).toEqual({ lat: -23, lon: -23 });
  expect(Geohash.encode(23, 139.767)).toHaveLength(12);
  expect([Geohash.encode(23, 23), Geohash.encode(0, 0)]).toEqual(['s', 's00000000000']);
  expect(Geohash.neighbours('gbsuv')).toEqual({
    n: 'gbsvj',
    ne: 'gbsvn',
    e: 'gbsuy',
    se: 'gbsuw',
    s: 'gbsut',
    sw: 'gbsus',
    w: 'gbsuu',
    nw: 'gbsvh',
  });
  for (const call of [
    () => Geohash.encode(NaN, 0),
    () => Geohash.decode(''),
    () => Geohash.bounds('u4a'),
    () => Geohash.adjacent('', 'n'),
  ]) {
    expect(call).toThrow('Invalid geohash');
  }
  expect(() => Geohash.adjacent('u4pr', 'x')).toThrow('Invalid direction');
});
