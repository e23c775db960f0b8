import {logError} from '../logger';
import {outsideServices} from '../outsideServices';
import type {AggregatorReturnRecord} from './types';

/** A record that outlives a reload of the page: the member leaves it to sign in at a bank. */
function storedRecord<Value extends object>(key: string) {
  return {
    async get(): Promise<Value | null> {
      try {
        const text = await outsideServices.storageInterface?.get(key);
        return text ? JSON.parse(text) : null;
      } catch (error) {
        logError(error, `Reading ${key}`);
        return null;
      }
    },
    async set(value: Value): Promise<void> {
      try {
        await outsideServices.storageInterface?.set(key, JSON.stringify(value));
      } catch (error) {
        logError(error, `Storing ${key}`);
      }
    },
    async clear(): Promise<void> {
      try {
        await outsideServices.storageInterface?.remove(key);
      } catch (error) {
        logError(error, `Removing ${key}`);
      }
    },
  };
}

/** Callers don't wait for these, so none of them rejects. */
export const {
  get: getAggregatorState,
  set: setAggregatorState,
  clear: clearAggregatorState,
} = storedRecord<AggregatorReturnRecord>('aggregatorState');

/** What the bank-linking window was opened with; finishing a bank's sign-in takes the same again. */
export const pendingLink = storedRecord<{token: string; aggregatorIdentifier: string | null}>(
  'pendingBankLink',
);
