import type { KeyValueStorage } from './types';

export const entries = new Map<string, string>();

export const storage: KeyValueStorage = {
  get: async (key) => entries.get(key) ?? null,
  async set(key, value) {
    entries.set(key, value);
  },
  async remove(key) {
    entries.delete(key);
  },
};
