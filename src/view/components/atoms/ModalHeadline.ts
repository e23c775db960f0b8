import {TextWithAttrs} from './TextWithAttrs';

/** The large line under a sheet's picture. */
export const ModalHeadline = TextWithAttrs({accessibilityRole: 'header', size: 'large', weight: 'thick'});
