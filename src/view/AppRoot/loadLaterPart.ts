/** The store with its tasks: what a sign-in needs first. */
export const loadLaterPart = () => import('./laterPart');
