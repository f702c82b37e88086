import { buses } from '../../data/buses.ts';
import type { Nursery } from '../../nursery.ts';

interface Place {
  latitude: number;
  longitude: number;
}

const letters = '0123456789bcdefghjkmnpqrstuvwxyz';

/** Each bit halves the earth once more, in turn by longitude and by latitude. */
function toGeohash({ latitude, longitude }: Place) {
  const sides = [
    { value: longitude, low: -180, high: 180 },
    { value: latitude, low: -90, high: 90 },
  ];
  let text = '';
  for (let letter = 0; letter < 9; letter += 1) {
    let index = 0;
    for (let bit = 0; bit < 5; bit += 1) {
      const side = sides[(letter * 5 + bit) % 2]!;
      const middle = (side.low + side.high) / 2;
      const isUpper = side.value >= middle;
      side[isUpper ? 'low' : 'high'] = middle;
      index = index * 2 + Number(isUpper);
    }
    text += letters.charAt(index);
  }
  return text;
}

const between = (from: Place, to: Place, part: number): Place => ({
  latitude: from.latitude + (to.latitude - from.latitude) * part,
  longitude: from.longitude + (to.longitude - from.longitude) * part,
});

const SECOND = 1000;
const TELLS_EVERY = 3 * SECOND;
/** From one stop to the next. */
const LEG = 60 * SECOND;

/** One of the buses goes along its stops and back and shares its position; returns the way to stop it. */
export function driveBus({ realtimeDatabase }: Nursery, now = () => new Date()) {
  const [, bus] = buses;
  const stops = bus?.stations ?? [];
  const timer = setInterval(() => {
    if (!bus) return;
    const time = now();
    const legs = stops.length - 1;
    const way = legs - Math.abs(((time.getTime() / LEG) % (2 * legs)) - legs);
    const from = stops[Math.floor(way)]!;
    const place = between(from, stops[Math.floor(way) + 1] ?? from, way % 1);
    realtimeDatabase.put(`${bus.institutionId.toString(36)}/${bus.id.toString(36)}`, {
      g: toGeohash(place),
      r: time.getHours() < 12 ? 1 : 2,
      t: time.getTime().toString(36),
    });
  }, TELLS_EVERY);
  return () => clearInterval(timer);
}
