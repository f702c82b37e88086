import { record } from './standIn';
import type { Share } from './types';

export const share: Share = { open: async (url) => record(url) };
