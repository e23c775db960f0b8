/**
 * The store, and all that shows after the login screen. A browser loads it as one file: several would share so much
 * that the bundler made visitors load most of it at once.
 */
export const loadLaterPart = () => import('./laterPart');
