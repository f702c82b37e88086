import { useEffect } from 'react';
import { getBadgeCount, setBadgeCount } from '@/core/appIcon';
import { useOnAppActive } from '@/core/appState';
import { createLatestWriter } from '@/core/createLatestWriter';
import { saveBadgeCount } from '@/core/deviceReports';
import { isAuthCompleted } from '@/core/session';
import { type BadgeState, store } from '@/core/store';
import { refreshHomeCounts, refreshTaskCount, refreshUserCount } from './refreshCounts';

/** The number on the launcher icon; chats and approvals are no part of it. */
export function sumBadgeCount({ home, calendar, task, user }: BadgeState): number {
  return home.comment + home.leave + calendar + task + user;
}

const getSum = () => sumBadgeCount(store.getState().badge);

const ignore = () => {
  // The next change, or the next return to the app, sets the number again.
};

/** Another number on the icon means that messages came while the app could not count them. */
async function catchUp(): Promise<void> {
  const activeSince = Date.now();
  // Where the launcher tells no number, nobody knows what came.
  const launcherCount = await getBadgeCount().catch(ignore);
  const sum = getSum();
  if (launcherCount === sum) return;
  await Promise.all([
    setBadgeCount(sum).catch(ignore),
    refreshHomeCounts(activeSince),
    refreshTaskCount(activeSince),
    refreshUserCount(activeSince),
  ]);
}

interface BadgeReport {
  email: string;
  badge: number;
}

/** One after another: of several on their way, the service might keep an older number. */
const report = createLatestWriter('badge', async ({ email, badge }: BadgeReport) => {
  const { user } = store.getState().auth;
  if (user?.email === email) await saveBadgeCount({ email, badge });
});

async function publish(badge: number): Promise<void> {
  const { auth } = store.getState();
  if (!isAuthCompleted(auth) || !auth.user) return;
  void report({ email: auth.user.email, badge });
  await setBadgeCount(badge);
}

/** Keeps the number on the launcher icon, and the service's copy of it, at the sum of the badges. */
export function useLauncherBadge(): void {
  useOnAppActive(() => {
    catchUp().catch(ignore);
  });

  useEffect(() => {
    let lastSum = getSum();
    return store.subscribe(() => {
      const sum = getSum();
      if (sum === lastSum) return;
      lastSum = sum;
      publish(sum).catch(ignore);
    });
  }, []);
}
