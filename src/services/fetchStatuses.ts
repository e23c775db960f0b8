/** Progress of what the cash-back and the bank-linking state read. */
export const FETCH_STATUSES = {
  notYetFetched: 'notYetFetched',
  fetching: 'fetching',
  fetched: 'fetched',
  error: 'error',
} as const;
export type FETCH_STATUSES = (typeof FETCH_STATUSES)[keyof typeof FETCH_STATUSES];
