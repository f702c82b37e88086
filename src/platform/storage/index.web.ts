import { request } from '../browser/database';
import type { KeyValueStorage } from './types';

export const storage: KeyValueStorage = {
  async get(key) {
    const value: unknown = await request('storage', 'readonly', (store) => store.get(key));
    return typeof value === 'string' ? value : null;
  },
  async set(key, value) {
    await request('storage', 'readwrite', (store) => store.put(value, key));
  },
  async remove(key) {
    await request('storage', 'readwrite', (store) => store.delete(key));
  },
};
