import { useEffect } from 'react';
import { writeFCMTestLog } from '@/core/deviceReports';
import {
  refreshHomeCounts,
  refreshTaskCount,
  useHomeUnhandledDataCountQuery,
  useLauncherBadge,
  useTaskUnreadCountQuery,
  useUserUnhandledDataCountQuery,
} from '@/core/unread';
import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';
import { applyBadgeIncrement } from './applyBadgeIncrement';
import { parseFcmExtras } from './fcmExtras';
import { consumeHeadlessCount } from './headlessCount';
import { notifyInForeground } from './localNotification';
import { onNotificationReceived } from './notificationReceived';

const refresh = {
  home: () => void refreshHomeCounts(),
  task: () => void refreshTaskCount(),
};

function handleForegroundMessage(message: PushMessage): void {
  void writeFCMTestLog('onMessage:', message);
  const extras = parseFcmExtras(message);
  if (!extras) return;

  notifyInForeground(message, extras).catch(() => {
    // Without a notification the badge still tells of the message.
  });
  applyBadgeIncrement(extras, refresh);
  onNotificationReceived.tell(message);
}

/** Handles push messages and keeps the badges right for as long as somebody is signed in. */
export function useFCMHandleMessage(): void {
  useHomeUnhandledDataCountQuery();
  useTaskUnreadCountQuery();
  useUserUnhandledDataCountQuery();

  useEffect(() => push.onMessage(handleForegroundMessage), []);
  useEffect(() => void consumeHeadlessCount(), []);
  useLauncherBadge();
}
