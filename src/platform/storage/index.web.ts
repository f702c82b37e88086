import { read, write } from '../browser/database';
import type { KeyValueStorage } from './types';

export const storage: KeyValueStorage = {
  async get(key) {
    const value = await read('storage', key);
    return typeof value === 'string' ? value : null;
  },
  set: (key, value) => write('storage', (store) => store.put(value, key)),
  remove: (key) => write('storage', (store) => store.delete(key)),
};
