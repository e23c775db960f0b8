import type {ListenToAttributionLinks} from './types';

/** In the browser an attribution link has become an ordinary address by the time the page opens. */
export const listenToAttributionLinks: ListenToAttributionLinks = () => () => {};
