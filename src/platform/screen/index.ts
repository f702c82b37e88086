import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import {
  getOrientationAsync,
  lockAsync,
  Orientation,
  OrientationLock,
  unlockAsync,
} from 'expo-screen-orientation';
import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import type { DeviceScreen } from './types';

// The system would take it away at the first drawing, which is still empty.
void preventAutoHideAsync();

/** A screen that goes dark is no reason to disturb what the user is doing. */
const ignore = () => undefined;

export const deviceScreen: DeviceScreen = {
  canTurn: true,
  lockPortrait: () => lockAsync(OrientationLock.PORTRAIT_UP),
  lockLandscape: () => lockAsync(OrientationLock.LANDSCAPE),
  unlockOrientation: () => unlockAsync(),
  async isLandscape() {
    const orientation = await getOrientationAsync();
    return [Orientation.LANDSCAPE_LEFT, Orientation.LANDSCAPE_RIGHT].includes(orientation);
  },
  hideSplash: () => hideAsync(),
  keepAwake: (tag) => activateKeepAwakeAsync(tag).catch(ignore),
  letSleep: (tag) => deactivateKeepAwake(tag).catch(ignore),
};
