import type {ValueOf} from './namesAsValues';

/** The card processor's transaction types. `CASHBACK_EARNING` is our own, for the earning rows we build. */
export const TransactionTypeId = {
  ANNUAL_FEE: 'MA',
  BANK_TO_CARD_TRANSFER_PAYMENT: '46',
  CASHBACK_EARNING: 'CASHBACK_EARNING',
  CHECK_PAY_HOLD: 'E9',
  CHECK_PAYMENT: 'QQ',
  COLLECTION_PAYMENT: 'BC',
  CREDIT_REDEMPTION: 'Q1',
  DISPUTE_CREDIT_CB: 'CB',
  DISPUTE_CREDIT_Q2: 'Q2',
  INTEREST: 'FC',
  INTEREST_ADJUSTMENT: 'JF',
  LATE_PAYMENT_FEE: 'LF',
  LATE_PAYMENT_FEE_ADJUSTMENT: 'JL',
  MONTHLY_FEE: 'F1',
  PAYMENT_TO_OTHER_PARTY: '50',
  TOVRA_CREDIT: 'BZ',
  TOVRA_DEBIT: '12',
  PROMOTIONAL_CREDIT: '27',
  PROVISIONAL_CREDIT_FOR_DISPUTE: 'PV',
  PROVISIONAL_CREDIT_FOR_INTEREST: 'PJ',
  PROVISIONAL_DEBIT_REPRESENTMENT: 'PD',
  PURCHASE: '00',
  REFUND: '28',
  REISSUE_CARD: 'RC',
  RETURN: '20',
  RETURNED_PAYMENT_FEE: 'RH',
} as const;
export type TransactionTypeId = ValueOf<typeof TransactionTypeId>;

/** Types counted as purchases. */
export const TRANSACTION_TYPE_IDS_PURCHASES: readonly TransactionTypeId[] = [
  TransactionTypeId.PAYMENT_TO_OTHER_PARTY,
  TransactionTypeId.PURCHASE,
];

/** Types left out of the activity feed. */
export const TRANSACTION_TYPE_IDS_TO_OMIT: readonly TransactionTypeId[] = [
  TransactionTypeId.BANK_TO_CARD_TRANSFER_PAYMENT,
  TransactionTypeId.CHECK_PAY_HOLD,
  TransactionTypeId.PROVISIONAL_DEBIT_REPRESENTMENT,
];

/** A `CHECK_PAYMENT` with this description is the hold on a check, not its payment. */
export const transactionDescriptions = {checkPaymentHold: 'Check Payment hold'} as const;

export const disputeStatuses = {
  canceledByAgent: 'X',
  canceledByCH: 'N',
  cardholderWin: 'C',
  inProgress: 'I',
  merchantSettled: 'S',
  merchantWin: 'M',
  submitted: 'T',
} as const;
export type DisputeStatus = ValueOf<typeof disputeStatuses>;

/** What an entry of a statement's interest rates applies to. */
export const i2cAprIdType = {CashAdvApr: 'CashAdvApr', PurchaseApr: 'PurchaseApr'} as const;
export type I2cAprIdType = ValueOf<typeof i2cAprIdType>;

/** Days of transactions fetched for each page. */
export const TRANSACTIONS_PAGE_INCREMENT_DAYS = 90;

/** Merchant category code to its description; a code that is missing here reads as `MS`. */
export const merchantCategoryCode = {
  '0': {description: 'Payment'},
  '3000': {description: 'Miscellaneous Stores'},
  '5411': {description: 'Miscellaneous Stores'},
  '5691': {description: 'Miscellaneous Stores'},
  '6300': {description: 'Insurance Companies'},
  AE: {description: 'Amusement and Entertainment'},
  AEP: {description: 'ALL ENTERTAINMENT PROVIDERS'},
  AH: {description: 'ALL HOTELS'},
  AL: {description: 'Airlines'},
  AR: {description: 'Automobile Rentals'},
  ARA: {description: 'ALL RENTAL AGENCIES'},
  AV: {description: 'Automobiles and Vehicles'},
  BB: {description: 'Business-to-Business'},
  BS: {description: 'Business Services'},
  CR: {description: 'Clothing Stores'},
  CS: {description: 'Contracted Services'},
  DG: {description: 'Digital Goods, Media, Software, gaming & merchants'},
  ED: {description: 'Education'},
  GAS: {description: 'Gas Stations'},
  GS: {description: 'Government Services'},
  HM: {description: 'Hotels and Motels'},
  MS: {description: 'Miscellaneous Stores'},
  MSL: {description: 'MISCELLANEOUS'},
  OP: {description: 'Mail Order/Telephone Order Providers'},
  PS: {description: 'Personal Service Providers'},
  RES: {description: 'Restaurants'},
  RR: {description: 'Repair Services'},
  RS: {description: 'Retail Stores'},
  SB: {description: 'SERVICES (BUSINESS)'},
  SG: {description: 'SERVICES (GOVERNMENT)'},
  SM: {description: 'Professional Services and Membership Organizations'},
  SP: {description: 'Service Providers'},
  SPC: {description: 'SERVICES (PERSONAL CARE)'},
  SRV: {description: 'SERVICES (PROVIDERS)'},
  TE: {description: 'Travel and Entertainment'},
  TT: {description: 'Transportation'},
  UK: {description: 'UNITED KINGDOM'},
  UT: {description: 'Utilities'},
  WS: {description: 'Wholesale Distributors and Manufacturers'},
} as const satisfies Record<string, {description: string}>;
