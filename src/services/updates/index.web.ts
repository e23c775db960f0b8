import {throwErrorIfPlatformIsNotNative} from '../platform';
import type {OverTheAirUpdates} from './types';

/** A page is as new as its last load. */
export const updates: OverTheAirUpdates = {
  channel: null,
  updateId: null,
  async fetch() {
    throwErrorIfPlatformIsNotNative();
    return {isNew: false};
  },
  reload: async () => throwErrorIfPlatformIsNotNative(),
};
