import type { Coordinate, MapRegion } from '@/platform/map/types';

const LATITUDE_OF_KM = 0.009;

/** From this factor on a view shows too much beside what it is to show. */
export const MAP_COMPARE_MULTIPLE = 3;

export const MAP_PADDING = { top: 50, left: 20, right: 20, bottom: 20 };

/** Where a map begins that has nothing to show yet. */
export const JapanRegion: MapRegion = {
  latitude: 32.5,
  longitude: 137.5,
  latitudeDelta: 12.5,
  longitudeDelta: 15.5,
};

export const getLatitudeCorrespondingToKm = (km: number) => km * LATITUDE_OF_KM;

export function getRegionOfNums(numbers: readonly number[]) {
  if (numbers.length === 0) throw new Error('list must not empty');
  const min = Math.min(...numbers);
  const max = Math.max(...numbers);
  return { center: (min + max) / 2, delta: max - min };
}

/** The region around some points, and at least so many kilometres from south to north. */
export function getRegionOfCoordinates(coordinates: readonly Coordinate[], minKm = 2): MapRegion {
  const vertical = getRegionOfNums(coordinates.map(({ latitude }) => latitude));
  const horizontal = getRegionOfNums(coordinates.map(({ longitude }) => longitude));
  return {
    latitude: vertical.center,
    longitude: horizontal.center,
    latitudeDelta: Math.max(vertical.delta, getLatitudeCorrespondingToKm(minKm)),
    longitudeDelta: horizontal.delta,
  };
}

const isBeyond = (value: number, center: number, delta: number) =>
  value < center - delta / 2 || value > center + delta / 2;

/** Whether a point lies outside; the edge belongs to the region. */
export const overRegion = (region: MapRegion, { latitude, longitude }: Coordinate) =>
  isBeyond(latitude, region.latitude, region.latitudeDelta) ||
  isBeyond(longitude, region.longitude, region.longitudeDelta);

interface Comparison {
  fitRegion: MapRegion;
  viewRegion: MapRegion;
  threshold?: number;
}

/** Whether a view is so large in both directions that what it is to show gets lost. */
export function isRegionRangeTooLarge({
  fitRegion,
  viewRegion,
  threshold = MAP_COMPARE_MULTIPLE,
}: Comparison): boolean {
  const { latitudeDelta, longitudeDelta } = viewRegion;
  // A phone reports such a view while its map has no size yet.
  if (Math.max(latitudeDelta, longitudeDelta) >= Number.MAX_VALUE) return true;
  return (
    latitudeDelta >= threshold * fitRegion.latitudeDelta &&
    longitudeDelta >= threshold * fitRegion.longitudeDelta
  );
}
