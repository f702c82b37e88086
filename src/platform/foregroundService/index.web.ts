import type { ForegroundService } from './types';

/** A page in the background goes on as the browser lets it. */
export const foregroundService: ForegroundService = {
  start: async () => undefined,
  stop: async () => undefined,
  isIgnoringBatteryOptimizations: async () => true,
};
