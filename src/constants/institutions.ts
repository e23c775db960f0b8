import {namesAsValues, type ValueOf} from './namesAsValues';

/** Progress of linking or removing a bank, and of changing its accounts. */
export const POST_CONNECTION_STATUSES = namesAsValues('notYetPosted', 'posting', 'posted', 'error');
export type POST_CONNECTION_STATUSES = ValueOf<typeof POST_CONNECTION_STATUSES>;

/** Whether the bank-linking window can be opened. */
export const AGGREGATOR_READINESS_STATUSES = namesAsValues('loadingNotYetStarted', 'ready', 'error');
export type AGGREGATOR_READINESS_STATUSES = ValueOf<typeof AGGREGATOR_READINESS_STATUSES>;

/** Whether a bank sign-in that came back through the browser is being finished. */
export const PlaidOAuthConnectionStatus = namesAsValues('noConnectionInProgress', 'finalizing');
export type PlaidOAuthConnectionStatus = ValueOf<typeof PlaidOAuthConnectionStatus>;

/** Any status but `good` means that the member has to link the bank again. */
export const CONNECTION_SYNC_STATUSES = namesAsValues('good', 'loginRequired', 'error');
export type CONNECTION_SYNC_STATUSES = ValueOf<typeof CONNECTION_SYNC_STATUSES>;

export const tovraTypes = {ASSET: 'Asset', DEBT: 'Debt'} as const;
export type TovraType = ValueOf<typeof tovraTypes>;

export const tovraCategories = {
  CASH: 'Cash',
  INVESTMENTS: 'Investments',
  CREDIT: 'Credit',
  LOANS: 'Loans',
} as const;
export type TovraCategory = ValueOf<typeof tovraCategories>;
