import type { DeviceScreen } from './types';

const awake = new Set<string>();
let lock: WakeLockSentinel | undefined;

/** The browser drops the lock whenever the page is hidden. */
async function follow() {
  if (awake.size === 0) {
    await lock?.release();
    lock = undefined;
  } else if (document.visibilityState === 'visible' && (!lock || lock.released)) {
    lock = await navigator.wakeLock.request('screen');
  }
}
document.addEventListener('visibilitychange', () => void follow());

const nothing = async () => undefined;

/** A browser's window turns as its user likes, and there is no splash screen. */
export const deviceScreen: DeviceScreen = {
  canTurn: false,
  lockPortrait: nothing,
  lockLandscape: nothing,
  unlockOrientation: nothing,
  isLandscape: async () => window.innerWidth > window.innerHeight,
  hideSplash: nothing,
  async keepAwake(tag) {
    awake.add(tag);
    await follow();
  },
  async letSleep(tag) {
    awake.delete(tag);
    await follow();
  },
};
