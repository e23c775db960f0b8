import {channel, fetchUpdateAsync, reloadAsync, updateId} from 'expo-updates';
import type {OverTheAirUpdates} from './types';

export const updates: OverTheAirUpdates = {
  channel,
  updateId,
  fetch: fetchUpdateAsync,
  reload: () => reloadAsync(),
};
