import { offerControls } from '../controls';
import type { ForegroundService, LastingNotification } from './types';

let shown: LastingNotification | undefined;

export const foregroundService: ForegroundService = {
  async start(notification) {
    shown = notification;
  },
  async stop() {
    shown = undefined;
  },
  isIgnoringBatteryOptimizations: async () => true,
};

offerControls('foregroundService', { shown: () => shown });
