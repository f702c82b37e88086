export { type FcmExtras, parseFcmExtras } from './fcmExtras';
export { shouldHideLocalNotification, showLocalNotification } from './localNotification';
export { notificationLink } from './notificationLink';
export { useNotificationReceived, useRefreshOnPush } from './notificationReceived';
export { useFCMHandleMessage } from './useFCMHandleMessage';
