import type {NavigationHistory} from './types';

/** Phones have no addresses: there the navigator itself keeps the visited routes. */
export const history: NavigationHistory = {
  location: {pathname: '', search: ''},
  push: () => {},
  replace: () => {},
  listen: () => () => {},
};
