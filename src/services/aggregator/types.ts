import type {FETCH_STATUSES} from '#/services/fetchStatuses';

/** Progress of posting or removing a connection, and of changing accounts. */
export const POST_CONNECTION_STATUSES = {
  notYetPosted: 'notYetPosted',
  posting: 'posting',
  posted: 'posted',
  error: 'error',
} as const;
export type POST_CONNECTION_STATUSES =
  (typeof POST_CONNECTION_STATUSES)[keyof typeof POST_CONNECTION_STATUSES];

export const AGGREGATOR_READINESS_STATUSES = {
  loadingNotYetStarted: 'loadingNotYetStarted',
  ready: 'ready',
  error: 'error',
} as const;
export type AGGREGATOR_READINESS_STATUSES =
  (typeof AGGREGATOR_READINESS_STATUSES)[keyof typeof AGGREGATOR_READINESS_STATUSES];

/** Whether a bank sign-in that came back through the browser is being finished. */
export const PlaidOAuthConnectionStatus = {
  noConnectionInProgress: 'noConnectionInProgress',
  finalizing: 'finalizing',
} as const;
export type PlaidOAuthConnectionStatus =
  (typeof PlaidOAuthConnectionStatus)[keyof typeof PlaidOAuthConnectionStatus];

/** Any status but `good` means that the member has to link the bank again. */
export const CONNECTION_SYNC_STATUSES = {
  good: 'good',
  loginRequired: 'loginRequired',
  error: 'error',
} as const;
export type CONNECTION_SYNC_STATUSES =
  (typeof CONNECTION_SYNC_STATUSES)[keyof typeof CONNECTION_SYNC_STATUSES];

export const tovraTypes = {ASSET: 'Asset', DEBT: 'Debt'} as const;
export type TovraType = (typeof tovraTypes)[keyof typeof tovraTypes];

export const tovraCategories = {
  CASH: 'Cash',
  INVESTMENTS: 'Investments',
  CREDIT: 'Credit',
  LOANS: 'Loans',
} as const;
export type TovraCategory = (typeof tovraCategories)[keyof typeof tovraCategories];

/** An account at a linked bank. */
export interface InstitutionAccount {
  id: number;
  connectionId: number;
  /** Dollars, as the bank last reported them. */
  balance: number | string;
  /** Such as "checking" or "savings"; other kinds of accounts have none. */
  depositoryType: string | null;
  isHidden: boolean;
  lastFour: string;
  /** ISO 8601 */
  lastSuccessfulUpdate: string;
  nickname: string | null;
  tovraCategory: TovraCategory;
  tovraType: TovraType;
  /** The member's own name for the account. */
  userSetName: string | null;
}

/** A bank that the member has linked. */
export interface InstitutionConnection {
  connectionId: number;
  aggregatorIdentifier: string;
  aggregatorType: string;
  /** A PNG picture as Base64 text. */
  institutionLogo: string | null;
  institutionName: string;
  institutionPrimaryColor: string | null;
  status: CONNECTION_SYNC_STATUSES;
}

/** The slice `institutions` of the store. */
export interface InstitutionsState {
  accounts: InstitutionAccount[];
  accountsHaveDepository: boolean | null;
  aggregatorReadinessStatus: {plaid: AGGREGATOR_READINESS_STATUSES};
  connections: InstitutionConnection[];
  deleteConnectionStatus: POST_CONNECTION_STATUSES;
  fetchAccountsHaveDepositoryStatus: FETCH_STATUSES;
  fetchAccountsStatus: FETCH_STATUSES;
  fetchConnectionsStatus: FETCH_STATUSES;
  /** Stays empty: a link token opens the window once, so one is asked for at each opening. */
  plaidLinkToken: null;
  plaidOAuthConnectionStatus: PlaidOAuthConnectionStatus;
  plaidOAuthState: string | null;
  postConnectionStatus: POST_CONNECTION_STATUSES;
  updateAggregatorAccountStatus: POST_CONNECTION_STATUSES;
}

/** Why the bank-linking window opens: for a new bank, for a bank linked before, or to finish a bank's sign-in. */
export type OpenAggregatorWidgetArguments =
  {createNewAggregatorConnection: true} | {aggregatorIdentifier: string} | {completingOAuthFlow: true};

export interface InitializeAggregatorWidgetPayload {
  ensureAuth: true;
  oauthRedirectUri: string | null;
  androidPackageName: string | null;
}

export interface AggregatorAccountUpdate {
  hide: boolean;
  id: number;
  userSetName: string | null;
}

/** What the bank-linking window tells of a success or an exit, as the service sends it. */
export type LinkMetadata = Record<string, unknown>;

export interface AggregatorWidgetConfiguration {
  args: {token: string};
}

/**
 * The bank-linking window of the phones, between the application and the aggregator: the application fills
 * `onOpen`, the aggregator calls it and takes the outcome.
 */
export interface AggregatorWidgetHandle {
  onOpen: (() => void) | null;
  payload: AggregatorWidgetConfiguration | Promise<AggregatorWidgetConfiguration> | null;
  eventHandlers: {
    onSuccess: (publicToken: string, metadata: LinkMetadata) => void;
    onExit: (metadata: LinkMetadata) => void;
  };
}

/** Where the member returns to after a detour through a bank's own sign-in, and the form left half-way. */
export interface AggregatorReturnRecord {
  route: string;
  autopay?: Record<string, unknown>;
}
