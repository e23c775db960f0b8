import {createSelector} from 'reselect';
import {PAYMENT_MILESTONE} from '#/constants/payments';
import {
  delinquentDueAmountSelector,
  maxPaymentAmountSelector,
  remainingMinPaySelector,
} from '#/selectors/card';
import {closedStatementRemainingBalanceSelector} from '#/selectors/statements';
import {dollarsToCents} from '#/services/money';
import theme, {type ColorName} from '#/view/styles/theme';

/** An amount that the member can choose with one press. */
export interface QuickPaymentOption {
  amount: number;
  milestone: PAYMENT_MILESTONE;
}

/** What the member owes, each sum part of the next. An unknown one counts as nothing. */
const debtsSelector = createSelector(
  [
    delinquentDueAmountSelector,
    remainingMinPaySelector,
    closedStatementRemainingBalanceSelector,
    maxPaymentAmountSelector,
  ],
  (pastDue, minimum, statement, current) => ({
    current,
    // Below zero after more than the minimum has been paid.
    minimum: Math.max(0, minimum ?? 0),
    pastDue: pastDue ?? 0,
    statement,
  }),
);

const isMore = (amount: number, other: number) => dollarsToCents(amount) > dollarsToCents(other);

/** At most three amounts, mostly each more than the one before, and none that would be refused as too much. */
export const quickPaymentOptionsSelector = createSelector(
  [debtsSelector],
  ({current, minimum, pastDue, statement}) => {
    const {CURRENT_BALANCE, MIN_PAY, OVERDUE, STATEMENT_BALANCE} = PAYMENT_MILESTONE;
    const debts: QuickPaymentOption[] = [];
    if (isMore(pastDue, 0)) debts.push({amount: pastDue, milestone: OVERDUE});
    if (isMore(minimum, pastDue)) debts.push({amount: minimum, milestone: MIN_PAY});
    if (isMore(statement, minimum)) debts.push({amount: statement, milestone: STATEMENT_BALANCE});
    const options = debts.filter(({amount}) => !isMore(amount, current ?? amount));
    const largest = Math.max(0, ...options.map(({amount}) => amount));
    if (isMore(current ?? 0, largest)) options.push({amount: current!, milestone: CURRENT_BALANCE});
    return options.slice(0, 3);
  },
);

/** Gives a function that tells which of the member's debts an amount pays. It pays the one that it equals. */
export const getCurrentMilestoneSelector = createSelector(
  [debtsSelector],
  ({current, minimum, pastDue, statement}) =>
    (amount: number): PAYMENT_MILESTONE => {
      const {CURRENT_BALANCE, MIN_PAY, OVERDUE, STATEMENT_BALANCE, UNDEFINED} = PAYMENT_MILESTONE;
      if (!amount) return current === 0 ? CURRENT_BALANCE : UNDEFINED;
      if (!isMore(amount, pastDue)) return OVERDUE;
      if (!isMore(amount, minimum)) return MIN_PAY;
      return isMore(amount, statement) ? CURRENT_BALANCE : STATEMENT_BALANCE;
    },
);

/** Where the slider sticks, the most important amount first. */
export const pivotValuesSelector = createSelector([debtsSelector], ({minimum, pastDue, statement}) =>
  [statement, minimum, pastDue].filter(amount => amount > 0),
);

export const isDelinquent = (pastDueAmount: number | null | undefined): boolean =>
  dollarsToCents(pastDueAmount ?? 0) > 0;

export const PAYMENT_MILESTONE_TO_TEXT_COLOR: Record<PAYMENT_MILESTONE, ColorName> = {
  CURRENT_BALANCE: 'green',
  MIN_PAY: 'blue',
  OVERDUE: 'firePink',
  STATEMENT_BALANCE: 'blue',
  UNDEFINED: 'firePink',
};

/** The colour value of the text at a tenth of its strength. */
export const getMilestoneBackground = (milestone: PAYMENT_MILESTONE): string =>
  `${theme.colors[PAYMENT_MILESTONE_TO_TEXT_COLOR[milestone]]}19`;

/** The slider up to its thumb. */
export function getSegmentColor(milestone: PAYMENT_MILESTONE, isPastDue: boolean): ColorName {
  const isNothingChosen = milestone === PAYMENT_MILESTONE.UNDEFINED;
  return isNothingChosen && !isPastDue ? 'blue' : PAYMENT_MILESTONE_TO_TEXT_COLOR[milestone];
}
