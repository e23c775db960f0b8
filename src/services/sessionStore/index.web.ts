import {AUTH_TOKEN_KEY, hasProvenPhone} from '../authToken';
import {browserStore, tabStore} from '../browserStore';
import type {StorageInterface} from '../outsideServices';

/**
 * A browser keeps the session token for this site alone, across reloads and tabs. A tab may have a session of its own,
 * and then leaves that of the browser as it is: one lent by a phone, or one that still waits for its code.
 */
export const sessionStore: StorageInterface = {
  get: async key => storeOf(key).get(key),
  async set(key, value) {
    if (key === AUTH_TOKEN_KEY) {
      if (!hasProvenPhone(value)) return tabStore.set(key, value);
      if (!hasProvenPhone(tabStore.get(key))) tabStore.remove(key);
    }
    storeOf(key).set(key, value);
  },
  remove: async key => storeOf(key).remove(key),
};

const storeOf = (key: string) => (tabStore.get(key) === null ? browserStore : tabStore);
