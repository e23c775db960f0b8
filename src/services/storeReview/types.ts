/** Has the phone ask for a rating in its store. The system decides whether it does. The browser has no store. */
export type AskForStoreReview = () => Promise<void>;
