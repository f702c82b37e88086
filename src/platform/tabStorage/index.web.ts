import type { KeyValueStorage } from '../storage/types';

/** What is kept for a single tab: it outlives a reload, and no other tab reads it. */
export const tabStorage: KeyValueStorage = {
  get: async (key) => sessionStorage.getItem(key),
  set: async (key, value) => sessionStorage.setItem(key, value),
  remove: async (key) => sessionStorage.removeItem(key),
};
