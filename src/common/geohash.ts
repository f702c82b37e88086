const ALPHABET = '0123456789bcdefghjkmnpqrstuvwxyz';
const MAX_PRECISION = 12;

export interface GeoPoint {
  lat: number;
  lon: number;
}

export interface GeoBounds {
  sw: GeoPoint;
  ne: GeoPoint;
}

/**
 * For a direction and for texts of even and odd length: where the last character of the neighbour stands
 * in the alphabet, and the last characters behind which the neighbour lies in another parent cell.
 */
const NEIGHBOURS = new Map([
  [
    'n',
    [
      { order: 'p0r21436x8zb9dcf5h7kjnmqesgutwvy', border: 'prxz' },
      { order: 'bc01fg45238967deuvhjyznpkmstqrwx', border: 'bcfguvyz' },
    ],
  ],
  [
    's',
    [
      { order: '14365h7k9dcfesgujnmqp0r2twvyx8zb', border: '028b' },
      { order: '238967debc01fg45kmstqrwxuvhjyznp', border: '0145hjnp' },
    ],
  ],
  [
    'e',
    [
      { order: 'bc01fg45238967deuvhjyznpkmstqrwx', border: 'bcfguvyz' },
      { order: 'p0r21436x8zb9dcf5h7kjnmqesgutwvy', border: 'prxz' },
    ],
  ],
  [
    'w',
    [
      { order: '238967debc01fg45kmstqrwxuvhjyznp', border: '0145hjnp' },
      { order: '14365h7k9dcfesgujnmqp0r2twvyx8zb', border: '028b' },
    ],
  ],
]);

type Interval = [low: number, high: number];

const middle = ([low, high]: Interval) => (low + high) / 2;

function keepHalf(interval: Interval, isUpper: boolean): void {
  interval[isUpper ? 0 : 1] = middle(interval);
}

function roundedMiddle(low: number, high: number): number {
  const decimals = Math.floor(2 - Math.log10(high - low));
  return Number(middle([low, high]).toFixed(decimals));
}

/** Packs a position into a short text; whatever begins with the same characters lies near it. */
export class Geohash {
  /** Without a precision: the shortest text that decodes to exactly this position, else 12 characters. */
  static encode(latitude: number, longitude: number, precision?: number): string {
    if (precision !== undefined) return encodeTo(latitude, longitude, precision);
    const finest = encodeTo(latitude, longitude, MAX_PRECISION);
    for (let length = 1; length < MAX_PRECISION; length += 1) {
      const text = finest.slice(0, length);
      const { lat, lon } = Geohash.decode(text);
      if (lat === latitude && lon === longitude) return text;
    }
    return finest;
  }

  /** The centre of the cell, with as many decimals as its size justifies. */
  static decode(text: string): GeoPoint {
    const { sw, ne } = Geohash.bounds(text);
    return { lat: roundedMiddle(sw.lat, ne.lat), lon: roundedMiddle(sw.lon, ne.lon) };
  }

  static bounds(text: string): GeoBounds {
    if (!text) throw new Error('Invalid geohash');
    const lat: Interval = [-90, 90];
    const lon: Interval = [-180, 180];
    let isLongitude = true;
    for (const char of text.toLowerCase()) {
      const value = ALPHABET.indexOf(char);
      if (value < 0) throw new Error('Invalid geohash');
      for (let bit = 16; bit >= 1; bit /= 2) {
        keepHalf(isLongitude ? lon : lat, (value & bit) !== 0);
        isLongitude = !isLongitude;
      }
    }
    return { sw: { lat: lat[0], lon: lon[0] }, ne: { lat: lat[1], lon: lon[1] } };
  }

  /** The neighbouring cell of the same size towards "n", "s", "e" or "w". */
  static adjacent(text: string, direction: string): string {
    if (!text) throw new Error('Invalid geohash');
    const table = NEIGHBOURS.get(direction.toLowerCase())?.[text.length % 2];
    if (!table) throw new Error('Invalid direction');
    const last = text.slice(-1).toLowerCase();
    const parent = text.slice(0, -1).toLowerCase();
    const isAtBorder = parent !== '' && table.border.includes(last);
    const base = isAtBorder ? Geohash.adjacent(parent, direction) : parent;
    return base + ALPHABET.charAt(table.order.indexOf(last));
  }

  static neighbours(text: string) {
    const n = Geohash.adjacent(text, 'n');
    const s = Geohash.adjacent(text, 's');
    return {
      n,
      ne: Geohash.adjacent(n, 'e'),
      e: Geohash.adjacent(text, 'e'),
      se: Geohash.adjacent(s, 'e'),
      s,
      sw: Geohash.adjacent(s, 'w'),
      w: Geohash.adjacent(text, 'w'),
      nw: Geohash.adjacent(n, 'w'),
    };
  }
}

function encodeTo(latitude: number, longitude: number, precision: number): string {
  if ([latitude, longitude, precision].some((number) => !Number.isFinite(number))) {
    throw new Error('Invalid geohash');
  }
  const lat: Interval = [-90, 90];
  const lon: Interval = [-180, 180];
  let isLongitude = true;
  let text = '';
  while (text.length < precision) {
    let value = 0;
    for (let bit = 16; bit >= 1; bit /= 2) {
      const interval = isLongitude ? lon : lat;
      const isUpper = (isLongitude ? longitude : latitude) >= middle(interval);
      keepHalf(interval, isUpper);
      if (isUpper) value += bit;
      isLongitude = !isLongitude;
    }
    text += ALPHABET.charAt(value);
  }
  return text;
}
