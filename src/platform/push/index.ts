import { getUtils } from '@react-native-firebase/app';
import {
  deleteToken,
  getInitialNotification,
  getIsHeadless,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  setBackgroundMessageHandler,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';
import { requestNotifications } from 'react-native-permissions';
import { hasFirebase } from '../hasFirebase';
import { textsOf } from '../texts';
import type { PushClient, PushMessage } from './types';

/** See `modules/background-restriction`. */
interface BackgroundRestriction {
  isRestricted(): Promise<boolean>;
}

const read = ({ messageId, notification, data }: RemoteMessage): PushMessage => ({
  messageId,
  notification: notification && { title: notification.title, body: notification.body },
  data: data && textsOf(data),
});

const device = {
  async requestPermission() {
    await requestNotifications(['alert', 'badge', 'sound']);
  },
  async isBackgroundRestricted() {
    // Only Android's system does that, and only there the module exists.
    if (Platform.OS !== 'android') return false;
    return requireNativeModule<BackgroundRestriction>('BackgroundRestriction').isRestricted();
  },
};

const client: PushClient = {
  ...device,
  getToken: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  isHeadless: () => getIsHeadless(getMessaging()),
  onTokenRefresh: (listener) => onTokenRefresh(getMessaging(), listener),
  onMessage: (listener) => onMessage(getMessaging(), (message) => listener(read(message))),
  setBackgroundMessageHandler: (handler) =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(read(message))),
  onNotificationOpened: (listener) =>
    onNotificationOpenedApp(getMessaging(), (message) => listener(read(message))),
  async getInitialNotification() {
    const message = await getInitialNotification(getMessaging());
    return message && read(message);
  },
  getServiceStatus: () => getUtils().getPlayServicesStatus(),
};

const never = () => () => {};

/** No message reaches a build without the service. */
const silent: PushClient = {
  ...device,
  getToken: async () => '',
  deleteToken: async () => undefined,
  isHeadless: async () => false,
  onTokenRefresh: never,
  onMessage: never,
  setBackgroundMessageHandler: never,
  onNotificationOpened: never,
  getInitialNotification: async () => null,
  getServiceStatus: async () => ({}),
};

export const push = hasFirebase ? client : silent;
