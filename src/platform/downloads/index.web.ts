import type { Downloads } from './types';

const refuse = async () => {
  throw new Error('A browser saves files by itself.');
};

export const downloads: Downloads = { save: refuse, remove: refuse, preview: refuse };
