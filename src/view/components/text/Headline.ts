import {TextWithAttrs} from './TextWithAttrs';

/** The large line that heads a card, a sheet or a page. */
export const Headline = TextWithAttrs({accessibilityRole: 'header', size: 'large', weight: 'thick'});
