import { record } from './standIn';
import type { Share } from './types';

export const share: Share = {
  async open(url) {
    record(url);
    await navigator.share({ url });
  },
};
