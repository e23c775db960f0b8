import {storedRecord} from './storedRecord';

/** A payment that the member has left half-way to add a bank account for it. */
export interface InterruptedPayment {
  /** Dollars. */
  amount: number;
  /** ISO 8601 date and time. */
  date: string;
  /** Identifiers of the accounts that there were. */
  knownAccounts: readonly string[];
  /** The account that was chosen. */
  paymentSourceId: number | null;
}

export const interruptedPayment = storedRecord<InterruptedPayment>('interruptedPayment');
