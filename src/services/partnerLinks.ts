import {settings} from './settings';
import {joinAddress, withQuery} from './urls';

/** A page of the partner that compares insurances. It is told which banner or card the member came from. */
export const zodizLink = (content: string, adset: string): string =>
  withQuery(joinAddress(settings.ZODIZ_URL, 'tovra'), {
    utm_source: 'tovra',
    utm_content: content,
    utm_adset: adset,
  });

/**
 * A merchant's page at the partner of merchant offers, behind the member's own address there. That service takes the
 * page as it stands, with a question mark of its own.
 */
export const doshBrandLink = (offersUrl: string, brandId: string): string =>
  `${offersUrl}?redirect=${joinAddress(settings.DOSH_PARTNER_URL, 'partners/tovra/brand')}?id=${encodeURIComponent(brandId)}`;
