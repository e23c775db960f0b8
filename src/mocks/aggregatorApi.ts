import type {AggregatorApi} from '#/services/aggregator/api';
import {createLinkedBanks} from './linkedBanks';
import {getPersonaData, getPersonaKey} from './mockSwitch';

let current: {persona: string; banks: AggregatorApi} | undefined;

/** The linked banks of the sample member. Another member's start anew, as all sample records do. */
export async function getLinkedBanks(): Promise<AggregatorApi> {
  const persona = String(getPersonaKey());
  if (current?.persona !== persona) {
    const banks = createLinkedBanks(await getPersonaData('paymentSources.paymentSources', []));
    current = {persona, banks};
  }
  return current.banks;
}
