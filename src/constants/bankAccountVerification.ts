import type {ValueOf} from './namesAsValues';

/** What the back-end found out about a bank account that the member typed in. */
export const BankAccountVerificationStatus = {
  Undefined: 0,
  InvalidRoutingNumber: 1,
  InvalidRoutingNumberFormat: 2,
  InvalidAccountNumber: 3,
  InvalidAccountNumberFormat: 4,
  AccountClosed: 5,
  NonDepositoryAccount: 6,
  AmexCheck: 7,
  NegativeAccount: 8,
  BadAccountsList: 9,
  GovFinancialInstitution: 10,
  AccountRisky: 11,
  InsufficientFundsOrRisky: 12,
  PrepaidDebit: 13,
  AlreadyTried: 14,
  /** The bank is unknown: its name and the kind of account are asked for. */
  NoData: 15,
  MustUploadDocumentsToVerify: 16,
} as const;
export type BankAccountVerificationStatus = ValueOf<typeof BankAccountVerificationStatus>;
