import type { BusLocationState } from '@/core/store';
import type { WatchRequest } from '@/platform/location/types';
import { BASE_OPTIONS } from './constants';
import type { LocationManager } from './getCurrentPositionWithRetry';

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
