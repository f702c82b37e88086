import { offerControls } from '../controls';
import { permissions } from '../permissions';
import { readBadgeCount, rememberBadgeCount } from './badge';
import { onPress, reportPress, setBackgroundPressHandler } from './presses';
import type { DisplayedNotification, Notifications } from './types';

const displayed: DisplayedNotification[] = [];

export function press(notification: DisplayedNotification) {
  displayed.splice(displayed.indexOf(notification), 1);
  reportPress(notification);
}

export const notifications: Notifications = {
  async show(notification) {
    displayed.push(notification);
  },
  getDisplayed: async () => [...displayed],
  onPress,
  setBackgroundPressHandler,
  isAuthorized: async () => (await permissions.check('notifications')) === 'granted',
  getSettings: async () => ({}),
  getBadgeCount: readBadgeCount,
  setBadgeCount: rememberBadgeCount,
};

offerControls('notifications', {
  displayed,
  badgeCount: readBadgeCount,
  press(title) {
    const notification = displayed.findLast((candidate) => candidate.title === title);
    if (!notification) throw new Error(`No notification "${title}" shows.`);
    press(notification);
  },
});
