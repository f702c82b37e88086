import { record } from './recorder';
import type { ShareUrl } from './types';

export const shareUrl: ShareUrl = async (url) => record(url);
