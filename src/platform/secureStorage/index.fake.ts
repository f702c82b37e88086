import type { SecureStorage } from './types';

export const secrets = new Map<string, string>();

export const secureStorage: SecureStorage = {
  get: async (entry) => secrets.get(entry) ?? null,
  async set(entry, value) {
    secrets.set(entry, value);
  },
  async remove(entry) {
    secrets.delete(entry);
  },
};
