import { offerControls } from '../controls';
import { arrive, openOwn, subscribe } from './own';
import type { Links } from './types';

/** Each scheme that may leave the app, and where it opens. */
const targets: Record<string, string> = {
  'http:': '_blank',
  'https:': '_blank',
  'mailto:': '_self',
  'tel:': '_self',
};

export const links: Links = {
  async openUrl(url) {
    if (openOwn(url)) return;
    const target = URL.canParse(url) ? targets[new URL(url).protocol] : undefined;
    if (!target) throw new Error('Nothing can open this address.');
    window.open(url, target, 'noopener');
  },
  getInitialUrl: async () => window.device.launch?.url ?? null,
  subscribe,
};

offerControls('links', { arrive });
