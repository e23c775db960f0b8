import {TextWithAttrs} from './TextWithAttrs';

/** The words of a link; the link around them does the pressing. */
export const LinkText = TextWithAttrs({color: 'blue', weight: 'thick'});
