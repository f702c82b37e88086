import { useEffect } from 'react';
import { sleep } from '@/common/async';
import { writeFCMTestLog } from '@/core/deviceReports';
import { store } from '@/core/store';
import { notifications } from '@/platform/notifications';
import type { DisplayedNotification } from '@/platform/notifications/types';
import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';
import { parseFcmExtras } from './fcmExtras';
import { notificationLink } from './notificationLink';

let lastUserPressedNotificationMessageId: string | undefined;

/** The system delivers a pressed message once more when the app comes to the front. */
export const isLastPressed = (messageId: string | undefined) =>
  messageId !== undefined && messageId === lastUserPressedNotificationMessageId;

async function handleUserPressNotification(
  notification: PushMessage | DisplayedNotification,
  messageId: string | undefined,
): Promise<void> {
  lastUserPressedNotificationMessageId = messageId;
  void writeFCMTestLog('handleUserPressNotification:', notification);

  const extras = parseFcmExtras(notification);
  if (!extras) return;
  while (!store.getState().navReady) await sleep(100);
  void writeFCMTestLog('open nav link.');
  notificationLink(extras);
}

/**
 * The press that launches the app can come both ways: as the initial message and as a press. And Android
 * still names that message when only the screens begin anew.
 */
async function handleMessage(message: PushMessage) {
  if (!isLastPressed(message.messageId))
    await handleUserPressNotification(message, message.messageId);
}
const handleLocalNotification = (notification: DisplayedNotification) =>
  handleUserPressNotification(notification, notification.pushMessageId);

/** Registered once when the process starts. */
export function handlePressNotificationOnBackground(): void {
  notifications.setBackgroundPressHandler(handleLocalNotification);
}

/** Follows the presses on notifications for as long as the user interface lives. */
export function useFCMPressNotification(): void {
  useEffect(() => {
    const stopOpened = push.onNotificationOpened((message) => void handleMessage(message));
    const stopPresses = notifications.onPress((pressed) => void handleLocalNotification(pressed));
    push.getInitialNotification().then(
      (message) => {
        if (message) void handleMessage(message);
      },
      () => {
        // Without an answer the app starts as if it had been opened by its icon.
      },
    );
    return () => {
      stopOpened();
      stopPresses();
    };
  }, []);
}
