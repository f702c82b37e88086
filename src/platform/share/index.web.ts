import { record } from './recorder';
import type { ShareUrl } from './types';

export const shareUrl: ShareUrl = (url) => {
  record(url);
  return navigator.share({ url });
};
