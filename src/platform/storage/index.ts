import { Storage } from 'expo-sqlite/kv-store';
import { createQueue } from '../queue';
import type { KeyValueStorage } from './types';

// The database works on several threads, so two writes of one key could change places.
const inOrder = createQueue();

export const storage: KeyValueStorage = {
  get: (key) => inOrder(() => Storage.getItem(key)),
  set: (key, value) => inOrder(() => Storage.setItem(key, value)),
  remove: (key) => inOrder(() => Storage.removeItem(key)),
};
