/*
 * Checks what the row of a transaction says and how dates are worded. Each transaction passes
 * through the selector that makes feed items before rowOf sees it, so the tables cover the choice
 * of type as well as the look of the row. The clock stands still at noon on a fixed day.
 */
import {addDays} from 'date-fns/addDays';
import {subMinutes} from 'date-fns/subMinutes';
import {subYears} from 'date-fns/subYears';
import {disputeStatuses, TransactionTypeId} from '#/constants/transactions';
import {TransactionFactory} from '#/mocks/factories/transactions';
import type {Transaction} from '#/reducers/root/transactions';
import {transformTransactionsToActivityFeedItems} from '#/selectors/activityFeed/transactionItems';
import {rowOf} from '.';
import {getTimestamp} from './timestamps';

/**
 * Months count from 0, so 5 is June. `today` is the midnight before `noon`.
 */
const noon = new Date(2024, 5, 15, 12);
const today = new Date(2024, 5, 15);

// Texts such as "Just now" depend on the current time, so the clock must not move on.
beforeEach(() => jest.useFakeTimers({now: noon}));
afterEach(() => jest.useRealTimers());

/**
 * Starts from a transaction made at noon without an icon, and lets the given fields override it.
 * The item's type is put beside the row's fields so that one comparison covers both.
 */
function rowOfTransaction(fields: Partial<Transaction>, rate?: string) {
  const transaction = {...TransactionFactory.build({icon: null}), transactionDate: noon, ...fields};
  const [item] = transformTransactionsToActivityFeedItems([transaction]);
  return {type: item!.type, ...rowOf(item!, today, rate)};
}

const {ANNUAL_FEE, CHECK_PAYMENT, LATE_PAYMENT_FEE, LATE_PAYMENT_FEE_ADJUSTMENT, PURCHASE, RETURN} =
  TransactionTypeId;
const brand = {brandDetails: {logoUrl: '/logo.png', name: 'Corner Market'}};

// A negative amount is a charge and a positive one a credit, and the row shows the opposite sign:
// -23.48 reads $23.48, and a return of 23.48 reads -$23.48. The sign can also outweigh the type:
// 59 on an annual fee is its reversal, and -25 on a late fee adjustment is a late fee. A positive
// late fee is called a reversal or an adjustment by its description.
test.each<[Partial<Transaction>, object]>([
  [
    {amount: -23.48, isPending: true, transactionTypeId: PURCHASE, ...brand},
    {
      image: '/logo.png',
      subtitle: 'Just now',
      title: 'Corner Market',
      value: '$23.48',
      valueSubtext: 'Pending',
    },
  ],
  [
    {amount: 23.48, transactionTypeId: RETURN, ...brand},
    {highlightValueText: true, icon: 'ic_refresh', image: null, value: '-$23.48', valueSubtext: 'Return'},
  ],
  [
    {amount: 5, transactionTypeId: PURCHASE, vendor: 'A\tB'},
    {title: 'A B', type: 'payment_or_credit'},
  ],
  [
    {amount: -59, transactionTypeId: ANNUAL_FEE},
    {icon: 'ic_statement', iconBackgroundColor: 'lighterYellow', title: 'Annual Membership Fee'},
  ],
  [
    {amount: 59, transactionTypeId: ANNUAL_FEE},
    {
      icon: 'ic_circle_exclamation',
      title: 'Annual Membership Fee Reversal',
      type: 'annual_membership_fee_reversal',
    },
  ],
  [
    {amount: 25, description: 'FEE REVERSAL', transactionTypeId: LATE_PAYMENT_FEE},
    {title: 'Late Payment Fee Reversal', type: 'late_payment_fee_reversal'},
  ],
  [
    {amount: 25, description: 'Reversal by adjustment', transactionTypeId: LATE_PAYMENT_FEE},
    {title: 'Late Payment Fee Adjustment', type: 'late_payment_fee_adjustment'},
  ],
  [
    {amount: -25, transactionTypeId: LATE_PAYMENT_FEE_ADJUSTMENT},
    {iconBackgroundColor: 'softPink', title: 'Late Payment Fee', type: 'late_payment_fee'},
  ],
  [
    {amount: 10, isPending: true, transactionTypeId: CHECK_PAYMENT},
    {
      icon: 'ic_dollar',
      iconBackgroundColor: 'lightestGreen',
      title: 'Check Payment',
      valueSubtext: 'Pending',
    },
  ],
  [
    {amount: -2, isCashLikeTransactionFee: true, transactionTypeId: PURCHASE, ...brand},
    {icon: 'ic_interest', image: null, title: 'Cash-Like Transaction Fee', type: 'cash_like_transaction_fee'},
  ],
  [
    {amount: -2, disputeStatus: disputeStatuses.inProgress, isDispute: true, isPending: true},
    {valueSubtext: 'In dispute', valueSubtextAsTag: false},
  ],
  [{acceptorNameAndLocation: 'USA', description: 'City\nTransit'}, {title: 'City Transit'}],
  [{acceptorNameAndLocation: null}, {title: 'Transaction'}],
])('%j shows as %j', (transaction, row) => {
  // Compares only the fields listed in the table; others may differ unnoticed.
  expect(rowOfTransaction(transaction)).toMatchObject(row);
});

test('the cash-back rate is a tag where no state has to be told', () => {
  expect(rowOfTransaction({amount: -1}, '1.25%')).toMatchObject({
    valueSubtext: '1.25%',
    valueSubtextAsTag: true,
  });
  // Pending takes the only place there is, so the rate gives way.
  expect(rowOfTransaction({amount: -1, isPending: true}, '1.25%').valueSubtext).toBe('Pending');
});

// Hours are rounded down: 119 minutes are 1h. The last two rows stand on either side of the limit
// for showing the year: 16 June 2023 goes without it, 15 June 2023 has it.
test.each([
  [subMinutes(noon, 1), '1m ago'],
  [subMinutes(noon, 119), '1h ago'],
  [addDays(today, -1), 'Jun 14'],
  [addDays(subYears(noon, 1), 1), 'Jun 16'],
  [subYears(noon, 1), 'Jun 15, 2023'],
])('%s is %s', (date, text) => {
  expect(getTimestamp(date, today)).toBe(text);
});
