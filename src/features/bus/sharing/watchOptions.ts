import type { BusLocationState } from '@/core/store';
import type { WatchRequest } from '@/platform/location/types';
import { BASE_OPTIONS } from './constants';

/** For every watch until the app ends, whoever is signed in. */
export const watchOptions: WatchRequest = {
  ...BASE_OPTIONS,
  interval: 2000,
  fastestInterval: 2000,
  showsBackgroundLocationIndicator: true,
};

export function applyCondition({ meter, interval }: BusLocationState['condition']) {
  Object.assign(watchOptions, { distanceFilter: meter, interval, fastestInterval: interval });
}

/** What has found the first position finds the others, too. */
export function forceLocationManager() {
  watchOptions.forceLocationManager = true;
}
