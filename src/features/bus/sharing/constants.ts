import type { PositionRequest, WatchRequest } from '@/platform/location/types';

export const HEARTBEAT_TIMER_INTERVAL = 60_000;
/** The least time between two reports of a position. */
export const MIN_REPORT_TIMER_INTERVAL = 1000;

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
