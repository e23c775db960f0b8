import {namesAsValues, type ValueOf} from './namesAsValues';

/**
 * Statuses of a payment at the card processor. The back-end sends `i2cCode`, the store keeps the name of the
 * row. `statusName` puts the kinds of failure under one name, `displayLabel` is what the member reads.
 */
export const processorPaymentStatusCodes = {
  canceled: {i2cCode: 'C', statusName: 'canceled', displayLabel: 'Canceled'},
  deferred: {i2cCode: 'D', statusName: 'deferred', displayLabel: 'Deferred'},
  failed: {i2cCode: 'F', statusName: 'failed', displayLabel: 'Failed'},
  failedNOC: {i2cCode: 'B', statusName: 'failed', displayLabel: 'Failed'},
  failedNegativelyListed: {i2cCode: 'N', statusName: 'failed', displayLabel: 'Failed'},
  failedToReturn: {i2cCode: 'E', statusName: 'failed', displayLabel: 'Failed'},
  inprogress: {i2cCode: 'I', statusName: 'inprogress', displayLabel: 'In progress'},
  logged: {i2cCode: 'L', statusName: 'logged', displayLabel: 'Logged'},
  processed: {i2cCode: 'P', statusName: 'processed', displayLabel: 'Processed'},
  scheduled: {i2cCode: 'S', statusName: 'scheduled', displayLabel: 'In progress'},
} as const;
export type ProcessorPaymentStatusCodesKey = keyof typeof processorPaymentStatusCodes;

export const isProcessorPaymentStatusCodesKey = (value: unknown): value is ProcessorPaymentStatusCodesKey =>
  typeof value === 'string' && Object.hasOwn(processorPaymentStatusCodes, value);

/** Bank return codes (ACH) that mean wrong account details. */
export const INVALID_DETAILS_AUTH_CODES: readonly string[] = ['R03', 'R04'];
/** Bank return codes (ACH) that mean a rejected payment. */
export const REJECTED_PAYMENT_AUTH_CODES: readonly string[] = ['R29', 'R10', 'R02'];

/** Which amount AutoPay or a scheduled payment pays. */
export const AmountType = namesAsValues(
  'CURRENT_BALANCE',
  'CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM',
  'MINIMUM_PAYMENT',
  'OTHER',
  'STATEMENT_BALANCE',
);
export type AmountType = ValueOf<typeof AmountType>;

/** Quick amounts of the payment page. */
export const PAYMENT_MILESTONE = namesAsValues(
  'CURRENT_BALANCE',
  'MIN_PAY',
  'OVERDUE',
  'STATEMENT_BALANCE',
  'UNDEFINED',
);
export type PAYMENT_MILESTONE = ValueOf<typeof PAYMENT_MILESTONE>;

export const AutopayFormSteps = namesAsValues(
  'amountType',
  'disable',
  'paymentDate',
  'paymentSource',
  'summary',
);
export type AutopayFormSteps = ValueOf<typeof AutopayFormSteps>;

/** Smallest amount in dollars that an amount input accepts; smaller ones are raised to it. */
export const ABSOLUTE_MINIMUM_PAYMENT_AMOUNT_DOLLARS = 0.01;
/** Digits of a bank account number. */
export const ACCOUNT_NUMBER_MIN_LENGTH = 4;
export const ACCOUNT_NUMBER_MAX_LENGTH = 17;
/** Until this day after the statement date is over, AutoPay has not run yet in the cycle. */
export const DAYS_AFTER_STATEMENT_DATE_AP_SCHEDULER_RUNS = 5;
/** An estimated statement interest below this amount shows as 0. */
export const MINIMUM_STATEMENT_INTEREST_ACCRUAL_DOLLARS = 0.5;
/** From this hour on, in the business time zone, a payment made today no longer posts today. */
export const SAME_DAY_PAYMENT_POSTING_CUTOFF_HOURS = 20;
