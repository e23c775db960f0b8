import {browserStore, tabStore} from '../browserStore';
import type {StorageInterface} from '../outsideServices';

/**
 * A browser keeps the session token for this site alone, across reloads and tabs. A tab that has a session of its own,
 * lent by a phone, leaves that of the browser as it is.
 */
export const sessionStore: StorageInterface = {
  get: async key => storeOf(key).get(key),
  set: async (key, value) => storeOf(key).set(key, value),
  remove: async key => storeOf(key).remove(key),
};

const storeOf = (key: string) => (tabStore.get(key) === null ? browserStore : tabStore);
