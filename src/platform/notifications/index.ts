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

let channel: Promise<unknown> | undefined;

export const notifications: Notifications = {
  async show({ title, body, data }) {
    channel ??= setNotificationChannelAsync(CHANNEL, {
      name: 'Default Channel',
      importance: AndroidImportance.DEFAULT,
    });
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
    if (!(await setBadgeCountAsync(count))) throw new Error('The launcher refused the badge.');
    if (isAndroid) await rememberBadgeCount(count);
  },
};
