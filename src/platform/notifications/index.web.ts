import { notifications as standIn, press } from './standIn';
import type { Notifications } from './types';

export const notifications: Notifications = {
  ...standIn,
  async show(notification) {
    await standIn.show(notification);
    if (!(await standIn.isAuthorized())) return;
    const shown = new Notification(notification.title, { body: notification.body });
    shown.onclick = () => {
      window.focus();
      shown.close();
      press(notification);
    };
  },
  async setBadgeCount(count) {
    await standIn.setBadgeCount(count);
    // Only installed pages have an icon with a number.
    if ('setAppBadge' in navigator) await navigator.setAppBadge(count);
  },
};
