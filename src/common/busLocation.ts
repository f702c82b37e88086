import { Geohash } from './geohash';
import { namespace } from './namespace';

/** The short member names of a bus's record in the realtime database. */
export const BusLocationDBPropName = namespace({ Route: 'r', Time: 't', Geo: 'g' });

export interface BusLocationDBData {
  /** The position as a geohash, while the bus shares it. */
  g?: string;
  /** The time of the last sign of life, in base 36. */
  t?: string;
  /** Which trip the bus runs, a value of `BusLimit`. */
  r?: number;
}

export interface LatLng {
  latitude: number;
  longitude: number;
}

export interface BusGeo {
  route?: number;
  latLng?: LatLng;
  time: number;
}

export type BusStatus = 'notSharing' | 'overdue' | 'sharing';

type Maybe<T> = T | null | undefined;

const OVERDUE_SECONDS = 300;
const GEOHASH = /^[0-9b-hjkmnp-z]{1,12}$/i;

export function getInstitutionFirebasePath(institutionId: number): string {
  return institutionId.toString(36);
}

export function getBusFirebasePath(institutionId: number, busId: number): string {
  return `${institutionId.toString(36)}/${busId.toString(36)}`;
}

export function compressGeo({ latitude, longitude }: LatLng): string {
  return Geohash.encode(latitude, longitude);
}

export function decompressGeo(text: string): LatLng | undefined {
  if (!text) return undefined;
  const { lat, lon } = Geohash.decode(text);
  return { latitude: lat, longitude: lon };
}

export function compressTime(time: number | Date): string {
  return Math.trunc(Number(time)).toString(36);
}

export function decompressTime(text: string): number {
  return Number.parseInt(text, 36);
}

export function parseBusLocationDBData(data: Maybe<BusLocationDBData>): BusGeo | undefined {
  const time = decompressTime(data?.t ?? '');
  if (!data || !time) return undefined;
  // A record that something else has broken must not take the other buses off the map.
  const geo = GEOHASH.test(data.g ?? '') ? data.g : undefined;
  return { route: data.r, latLng: decompressGeo(geo ?? ''), time };
}

/** The buses of an institution; its node may come as an array with holes, since the keys look like indices. */
export function parseInstitutionDBData(
  node: Maybe<Record<string, Maybe<BusLocationDBData>> | readonly Maybe<BusLocationDBData>[]>,
): { busId: number; location: BusGeo }[] {
  return Object.entries(node ?? {}).flatMap(([key, data]) => {
    const location = parseBusLocationDBData(data);
    return location ? { busId: Number.parseInt(key, 36), location } : [];
  });
}

export function getBusStatus(
  location: Maybe<Partial<BusGeo>>,
  seconds: number = OVERDUE_SECONDS,
): BusStatus {
  if (!location?.time || !location.latLng) return 'notSharing';
  const age = Date.now() - location.time;
  return age > (seconds || OVERDUE_SECONDS) * 1000 ? 'overdue' : 'sharing';
}

export function isSharingGeo(location?: Maybe<Partial<BusGeo>>, seconds?: number): boolean {
  return getBusStatus(location, seconds) === 'sharing';
}

export function getValidGeo(
  location: Maybe<Partial<BusGeo>>,
  seconds?: number,
): LatLng | undefined {
  return isSharingGeo(location, seconds) ? location?.latLng : undefined;
}

export const busLocation = namespace({
  getBusFirebasePath,
  getInstitutionFirebasePath,
  compressGeo,
  decompressGeo,
  compressTime,
  decompressTime,
  parseBusLocationDBData,
  parseInstitutionDBData,
  getBusStatus,
  isSharingGeo,
  getValidGeo,
});
