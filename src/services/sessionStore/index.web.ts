import type {StorageInterface} from '../outsideServices';

/** The browser keeps the session token for this site alone, across reloads and tabs. */
export const sessionStore: StorageInterface = {
  get: async key => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async key => localStorage.removeItem(key),
};
