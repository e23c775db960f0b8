import {storedRecord} from '../storedRecord';
import type {AggregatorReturnRecord} from './types';

export const {
  get: getAggregatorState,
  set: setAggregatorState,
  clear: clearAggregatorState,
} = storedRecord<AggregatorReturnRecord>('aggregatorState');

/** What the bank-linking window was opened with; finishing a bank's sign-in takes the same again. */
export const pendingLink = storedRecord<{token: string; aggregatorIdentifier: string | null}>(
  'pendingBankLink',
);
