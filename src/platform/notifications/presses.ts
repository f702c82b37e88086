import { createListeners } from '../listeners';
import type { DisplayedNotification, Notifications } from './types';

const presses = createListeners<[DisplayedNotification]>();
let handleInBackground: ((notification: DisplayedNotification) => Promise<void>) | undefined;

export const onPress: Notifications['onPress'] = presses.add;

export const setBackgroundPressHandler: Notifications['setBackgroundPressHandler'] = (handler) => {
  handleInBackground = handler;
};

/** Each press reaches the user interface or, while nothing there listens, the background handler. */
export function reportPress(notification: DisplayedNotification) {
  if (presses.isEmpty()) void handleInBackground?.(notification);
  else presses.tell(notification);
}
