import { createQueue } from '../queue';
import { awake } from './awake';
import type { DeviceScreen } from './types';

const inOrder = createQueue();
let lock: WakeLockSentinel | undefined;

async function follow() {
  if (awake.size === 0) {
    await lock?.release();
    lock = undefined;
  } else if (!lock || lock.released) {
    // Some browsers have none, and others refuse it while the battery is low.
    lock = await navigator.wakeLock?.request('screen').catch(() => undefined);
  }
}

/** The browser drops the lock whenever the page is hidden, and gives none until it shows again. */
document.addEventListener('visibilitychange', () => {
  if (document.visibilityState === 'visible') void inOrder(follow);
});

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
    await inOrder(follow);
  },
  async letSleep(tag) {
    awake.delete(tag);
    await inOrder(follow);
  },
};
