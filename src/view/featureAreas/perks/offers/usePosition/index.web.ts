import type {UsePosition} from './types';

/** Browsers aren't asked: offers there are those from anywhere. */
export const usePosition: UsePosition = () => ({isWaiting: false});
