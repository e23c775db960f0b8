import {namesAsValues, type ValueOf} from './namesAsValues';

/** What a payment of the payments service pays. Scheduling always sends `CUSTOM_AMOUNT`. */
export const PaymentAmountType = namesAsValues(
  'CURRENT_BALANCE',
  'CUSTOM_AMOUNT',
  'CUSTOM_AMOUNT_AT_LEAST_MINIMUM',
  'MINIMUM_PAYMENT',
  'STATEMENT_BALANCE',
);
export type PaymentAmountType = ValueOf<typeof PaymentAmountType>;

export const PaymentStatus = namesAsValues(
  'CANCELED',
  'CREDIT_PENDING',
  'FAILED',
  'HOLD_PENDING',
  'HOLD_REVERSAL_PENDING',
  'PENDING',
  'REVERSAL_PENDING',
  'REVERSED',
  'SCHEDULED',
  'SETTLED',
  'SUBMITTED',
);
export type PaymentStatus = ValueOf<typeof PaymentStatus>;

/** Where a payment came from. */
export const PaymentSource = namesAsValues('AUTOPAY', 'CHECK', 'PHONE', 'WEB');
export type PaymentSource = ValueOf<typeof PaymentSource>;
