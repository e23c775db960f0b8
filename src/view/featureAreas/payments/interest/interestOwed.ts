const DAYS_OF_YEAR = 365;

export const futureValue = (principal: number, annualRate: number, days: number): number =>
  principal * (1 + annualRate / DAYS_OF_YEAR) ** days;

/** What moves the balance on one day of the billing cycle, in dollars. */
export interface CycleDay {
  /** Purchases and fees less credits. */
  charges: number;
  /** Payments from a bank account. */
  payments: number;
}

interface BillingCycle {
  days: readonly CycleDay[];
  initialBalance: number;
  /** A share: 0.24 for 24 %. */
  interestRate: number;
}

/** The balance at the start counts as a day of its own. */
const interestOf = (
  {days, initialBalance, interestRate}: BillingCycle,
  next: (balance: number, day: CycleDay) => number,
) => {
  let balance = initialBalance;
  let sum = initialBalance;
  for (const day of days) {
    balance = Math.max(0, next(balance, day));
    sum += balance;
  }
  return (interestRate / DAYS_OF_YEAR) * sum;
};

/**
 * For members whose last statement had no interest: what they pay by the due date is taken off the balance at the
 * start, and each day's interest is added to the next day's balance.
 */
export const getInterestOwedWithProportionalGrace = (cycle: BillingCycle): number =>
  interestOf(cycle, (balance, {charges}) => futureValue(balance, cycle.interestRate, 1) + charges);

/** For members whose last statement had interest: each payment counts from its day on. */
export const getInterestOwedWithoutProportionalGrace = (cycle: BillingCycle): number =>
  interestOf(cycle, (balance, {charges, payments}) => balance + charges - payments);
