export { type FcmExtras, parseFcmExtras } from './fcmExtras';
export { handleFCMBackgroundOrQuitStateMessage } from './handleFCMBackgroundOrQuitStateMessage';
export { shouldHideLocalNotification, showLocalNotification } from './localNotification';
export { notificationLink } from './notificationLink';
export { useNotificationReceived, useRefreshOnPush } from './notificationReceived';
export { handlePressNotificationOnBackground, useFCMPressNotification } from './presses';
export { useFCMHandleMessage } from './useFCMHandleMessage';
