import { storage } from '../storage';

const KEY = 'launcher_badge_count';

/** Android's launchers take a number but never tell it; it has to be remembered. */
export async function readBadgeCount(): Promise<number> {
  return Number((await storage.get(KEY)) ?? 0);
}

export async function rememberBadgeCount(count: number) {
  await storage.set(KEY, String(count));
}
