import {
  addNotificationResponseReceivedListener,
  AndroidImportance,
  clearLastNotificationResponse,
  getBadgeCountAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  getPresentedNotificationsAsync,
  scheduleNotificationAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  type Notification,
  type NotificationResponse,
} from 'expo-notifications';
import { Platform } from 'react-native';
import { textsOf } from '../texts';
import { readBadgeCount, rememberBadgeCount } from './badge';
import { onPress, reportPress, setBackgroundPressHandler } from './presses';
import type { DisplayedNotification, Notifications } from './types';

const isAndroid = Platform.OS === 'android';
const CHANNEL = 'default';

/** Undefined for a notification of the app's own. */
function pushMessageIdOf({ request: { trigger, identifier } }: Notification): string | undefined {
  if (trigger === null || !('type' in trigger) || trigger.type !== 'push') return undefined;
  const id = trigger.payload?.['gcm.message_id'] ?? trigger.remoteMessage?.messageId;
  return typeof id === 'string' ? id : identifier;
}

function read(notification: Notification): DisplayedNotification {
  const { title, body, data } = notification.request.content;
  return {
    title: title ?? '',
    body: body ?? undefined,
    data: textsOf(data ?? {}),
    pushMessageId: pushMessageIdOf(notification),
  };
}

function handleResponse({ notification }: NotificationResponse) {
  clearLastNotificationResponse();
  // The push client tells the presses on its messages.
  if (pushMessageIdOf(notification) === undefined) reportPress(read(notification));
}

// Push messages in the foreground are shown by the app, which knows what is on the screen.
setNotificationHandler({
  async handleNotification(notification) {
    const isOwn = pushMessageIdOf(notification) === undefined;
    return {
      shouldShowBanner: isOwn,
      shouldShowList: isOwn,
      shouldPlaySound: isOwn,
      shouldSetBadge: false,
    };
  },
});

// Made at every start: messages that the system shows by itself go into it, too.
const channel = setNotificationChannelAsync(CHANNEL, {
  name: 'Default Channel',
  importance: AndroidImportance.DEFAULT,
});

export const notifications: Notifications = {
  async show({ title, body, data }) {
    await channel;
    await scheduleNotificationAsync({
      content: { title, body, data, color: '#FF00B4C3', sound: true },
      trigger: { channelId: CHANNEL },
    });
  },
  getDisplayed: async () => (await getPresentedNotificationsAsync()).map(read),
  onPress,
  setBackgroundPressHandler(handler) {
    setBackgroundPressHandler(handler);
    addNotificationResponseReceivedListener(handleResponse);
    // The press that launched the app came before anybody could listen.
    const launching = getLastNotificationResponse();
    if (launching) handleResponse(launching);
  },
  isAuthorized: async () => (await getPermissionsAsync()).granted,
  async getSettings() {
    const { ios, android } = await getPermissionsAsync();
    return ios ?? android ?? {};
  },
  getBadgeCount: isAndroid ? readBadgeCount : getBadgeCountAsync,
  async setBadgeCount(count) {
    const isShown = await setBadgeCountAsync(count);
    // Many of Android's launchers show no numbers; the app counts on all the same.
    if (isAndroid) await rememberBadgeCount(count);
    else if (!isShown) throw new Error('The user allows no number on the icon.');
  },
};
