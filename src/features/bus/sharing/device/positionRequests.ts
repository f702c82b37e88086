import type { BusLocationState } from '@/core/store';
import type { PositionRequest, WatchRequest } from '@/platform/location/types';
import type { LocationManager } from './getCurrentPositionWithRetry';

export const BASE_OPTIONS = {
  enableHighAccuracy: true,
  showLocationDialog: true,
  forceRequestLocation: true,
  forceLocationManager: false,
} satisfies WatchRequest;

/** For the first position of a trip. */
export const GEO_OPTIONS = {
  ...BASE_OPTIONS,
  accuracy: { android: 'high', ios: 'nearestTenMeters' },
  distanceFilter: 0,
  timeout: 10_000,
  maximumAge: 600_000,
} satisfies PositionRequest;

/** Stays until the app ends, whoever is signed in: Google's has found nothing on this phone. */
let forceLocationManager = false;

/** How a trip is followed; what has found its first position finds the others, too. */
export function getWatchOptions(
  { meter, interval }: BusLocationState['condition'],
  locationManager?: LocationManager,
): WatchRequest {
  if (locationManager === 'AndroidLocationManager') forceLocationManager = true;
  return {
    ...BASE_OPTIONS,
    forceLocationManager,
    distanceFilter: meter,
    interval,
    fastestInterval: interval,
    showsBackgroundLocationIndicator: true,
  };
}
