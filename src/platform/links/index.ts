import { Linking } from 'react-native';
import { openOwn, subscribe } from './own';
import type { Links } from './types';

export const links: Links = {
  async openUrl(url) {
    if (!openOwn(url)) await Linking.openURL(url);
  },
  openSettings: () => Linking.openSettings(),
  getInitialUrl: async () => (await Linking.getInitialURL()) ?? null,
  subscribe(listener) {
    const stop = subscribe(listener);
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => {
      stop();
      subscription.remove();
    };
  },
};
