import { appState } from '../appState';
import { offerControls } from '../controls';
import { createListeners } from '../listeners';
import type { PushClient, PushMessage } from './types';

const messages = createListeners<[PushMessage]>();
const presses = createListeners<[PushMessage]>();
const tokens = createListeners<[string]>();

const newToken = () => `stand-in-${Math.random().toString(36).slice(2)}`;

let token = newToken();
let handleInBackground: ((message: PushMessage) => Promise<void>) | undefined;

export const push: PushClient = {
  getToken: async () => token,
  async deleteToken() {
    token = newToken();
  },
  requestPermission: async () => undefined,
  isHeadless: async () => false,
  onTokenRefresh: tokens.add,
  onMessage: messages.add,
  setBackgroundMessageHandler(handler) {
    handleInBackground = handler;
  },
  onNotificationOpened: presses.add,
  getInitialNotification: async () => window.device.launch?.message ?? null,
  getServiceStatus: async () => ({}),
  isBackgroundRestricted: async () => false,
};

offerControls('push', {
  async deliver(message) {
    if (appState.current() === 'active') messages.tell(message);
    else await handleInBackground?.(message);
  },
  open: presses.tell,
  refreshToken(next) {
    token = next;
    tokens.tell(next);
  },
  token: () => token,
});
