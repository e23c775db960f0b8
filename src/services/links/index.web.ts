import type {ListenToAddresses} from './types';

/** Another address is another load of the page. */
export const listenToAddresses: ListenToAddresses = () => () => {};
