import type {HistoryLocation, NavigationHistory} from './types';

const currentLocation = (): HistoryLocation => {
  const {pathname, search} = window.location;
  return {pathname, search};
};

export const history: NavigationHistory = {
  get location() {
    return currentLocation();
  },
  // With the origin in front, a path such as "//x" stays a path.
  push: address => window.history.pushState(null, '', window.location.origin + address),
  replace: address => window.history.replaceState(null, '', window.location.origin + address),
  listen(handler) {
    const onPop = () => handler(currentLocation());
    window.addEventListener('popstate', onPop);
    return () => window.removeEventListener('popstate', onPop);
  },
};
