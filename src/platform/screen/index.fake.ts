import { awake } from './awake';
import type { DeviceScreen } from './types';

const nothing = async () => undefined;

export const deviceScreen: DeviceScreen = {
  canTurn: true,
  lockPortrait: nothing,
  lockLandscape: nothing,
  unlockOrientation: nothing,
  isLandscape: async () => false,
  hideSplash: nothing,
  async keepAwake(tag) {
    awake.add(tag);
  },
  async letSleep(tag) {
    awake.delete(tag);
  },
};
