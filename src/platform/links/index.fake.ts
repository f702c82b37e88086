import { offerControls } from '../controls';
import { arrive, openOwn, subscribe } from './own';
import type { Links } from './types';

export const links: Links = {
  async openUrl(url) {
    openOwn(url);
  },
  openSettings: async () => undefined,
  getInitialUrl: async () => window.device.launch?.url ?? null,
  subscribe,
};

offerControls('links', { arrive });
