/**
 * The frame of the signed-in pages and the sheets that any page may open, with all that both need. Apart from the store,
 * so that a sign-in can be sent before they are here.
 */
export const loadSignedInPart = () => import('./signedInPart');
