import type {AskForStoreReview} from './types';

export const askForStoreReview: AskForStoreReview = async () => {};
