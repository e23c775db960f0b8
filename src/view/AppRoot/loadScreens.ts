/**
 * What all screens after the login form and all sheets have in common. Apart from the store, so that a sign-in can be
 * sent before it is here.
 */
export const loadScreens = () => import('./screens');
