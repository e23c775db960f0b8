import {settings} from './settings';
import {joinAddress, withQuery} from './urls';

/** A page of the partner that compares insurances. It is told which banner or card the member came from. */
export const zodizLink = (content: string, adset: string): string =>
  withQuery(joinAddress(settings.ZODIZ_URL, 'tovra'), {
    utm_source: 'tovra',
    utm_content: content,
    utm_adset: adset,
  });
