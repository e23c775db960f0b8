import {browserStore} from '../browserStore';
import type {StorageInterface} from '../outsideServices';

export const deviceStore: StorageInterface = {
  get: async key => browserStore.get(key),
  set: async (key, value) => browserStore.set(key, value),
  remove: async key => browserStore.remove(key),
};
