import type {AttributionEvent} from './types';

/** An ordinary link is among the parameters too, but the platform itself tells of that one. */
const ADDRESS_PARAMETERS = ['$canonical_url', '$desktop_url'];

/** Links that brought the member here from a message or an advertisement. */
export const ExternalLinkManager = {
  /** The address that an attribution link stands for; null for an event without one. */
  getUrlFromBranchEvent({params}: AttributionEvent): string | null {
    const addresses = ADDRESS_PARAMETERS.map(name => params?.[name]);
    return (
      addresses.find((address): address is string => typeof address === 'string' && address !== '') ?? null
    );
  },
};
