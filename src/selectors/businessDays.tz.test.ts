/*
 * Checks that billing cycles, payments, fees and due dates fall on the right calendar days.
 * Responses are run through the reducers and read back with the selectors, and the expected values
 * are day keys or local dates, so that no case names the time zone of the device. Most cases share
 * one pair of statements and put records just inside and just outside the edges of a cycle.
 */
import {format} from 'date-fns/format';
import {TransactionTypeId} from '#/constants/transactions';
import {ProcessorPaymentResponseFactory} from '#/mocks/factories/processorPayments';
import {TransactionResponseFactory} from '#/mocks/factories/transactions';
import {dayKeyOf} from '#/reducers/root/businessDates';
import {stateAfter} from '#/testing/stateAfter';
import {nextDueDateSelector} from './card';
import {postedPaymentsThisPaymentCycleSelector} from './processorPayments';
import {scheduledPaymentsArraySelector, scheduledPaymentsThisPaymentCycleSelector} from './scheduledPayments';
import {calculateTotalFeesChargedLastBillingCycle} from './statementCycles';
import {
  billingCycleToDateSelector,
  closedStatementSelector,
  cycleStartInterestAdjustmentSelector,
  dateToTransactionsSelector,
  transactionsPostedThisCycleSelector,
} from './statements';
import {sortedTransactionsSelector} from './transactions';

/**
 * The closed cycle runs from 26 February to 25 March and is due on 18 April. The open one starts
 * on 26 March, the day of the closed statement, and the next statement is dated 26 April.
 */
const GET_STATEMENT_SUCCEEDED = {
  statements: [
    {statementDate: '2024-04-26'},
    {
      paymentDueDate: '2024-04-18',
      statementDate: '2024-03-26',
      statementDateFrom: '2024-02-26',
      statementDateTo: '2024-03-25',
    },
  ],
};
/**
 * The record's fields are spread last, so they override what the factory fills in.
 */
const transactionsOf = (...records: {id: string; [field: string]: unknown}[]) => ({
  transactions: records.map(record => ({...TransactionResponseFactory.build(), ...record})),
});

test('the open cycle has the same days on every device', () => {
  const state = stateAfter({
    GET_STATEMENT_SUCCEEDED,
    GET_TRANSACTIONS_SUCCEEDED: transactionsOf(
      {id: 'before', businessDate: '2024-03-25'},
      {id: 'first', businessDate: '2024-03-26'},
      {id: 'late', businessDate: '2024-04-24'},
      {id: 'last', businessDate: '2024-04-25'},
    ),
  });
  const days = dateToTransactionsSelector(state);
  const idsOf = (day: string) => days[day]?.map(({id}) => id);

  // The cycle's last day is the one before the next statement date.
  expect(dayKeyOf(billingCycleToDateSelector(state)!)).toBe('2024-04-25');
  // The keys run from 26 March to 24 April: 6 days in March and 24 in April.
  expect(Object.keys(days)).toHaveLength(30);
  // A day within the map but without transactions has an empty list; a day outside it has no key
  // at all.
  expect(['2024-03-25', '2024-03-26', '2024-03-27', '2024-04-24', '2024-04-25'].map(idsOf)).toEqual([
    undefined,
    ['first'],
    [],
    ['late'],
    undefined,
  ]);
  // First, late and last: this list includes 25 April, for which the map has no key.
  expect(transactionsPostedThisCycleSelector(state)).toHaveLength(3);
});

test("interest charged on the cycle's first day is the statement's adjustment", () => {
  // All share one business date, so only the transaction date can tell them apart.
  const adjustment = (id: string, transactionDate: string, amount: string) => ({
    id,
    amount,
    businessDate: '2024-04-01',
    transactionDate,
    transactionTypeId: TransactionTypeId.INTEREST_ADJUSTMENT,
  });
  const state = stateAfter({
    GET_STATEMENT_SUCCEEDED,
    GET_TRANSACTIONS_SUCCEEDED: transactionsOf(
      adjustment('charged', '2024-03-26T09:00:00', '-3.1'),
      adjustment('credited', '2024-03-26T09:00:00', '3.1'),
      adjustment('later', '2024-03-27T09:00:00', '-5'),
    ),
  });
  // The credit of the same day is not netted, which would give 0, and the charge of the day after
  // is left out.
  expect(cycleStartInterestAdjustmentSelector(state)).toBe(-3.1);
});

test('before the first statement the cycle holds what posted on the first of the month', () => {
  // With no closed statement the cycle starts in the current month, so the expected key must come
  // from today's date. The format leaves the digits 01 as they are.
  const firstOfMonth = format(new Date(), 'yyyy-MM-01');
  const state = stateAfter({
    GET_STATEMENT_SUCCEEDED: {statements: [{statementDate: '2024-04-26'}]},
    GET_TRANSACTIONS_SUCCEEDED: transactionsOf({id: 'first', businessDate: firstOfMonth}),
  });
  expect(dateToTransactionsSelector(state)[firstOfMonth]).toHaveLength(1);
});

test('payments count from the day of the statement to the end of the due day', () => {
  // Five minutes before and after the start of the statement day, then the due day and five
  // minutes past its end. Without an offset these strings are read as local time.
  const localTimes = [
    '2024-03-25T23:55:00',
    '2024-03-26T00:05:00',
    '2024-04-18T09:00:00',
    '2024-04-19T00:05:00',
  ];
  const state = stateAfter({
    GET_STATEMENT_SUCCEEDED,
    GET_PAST_PAYMENTS_SUCCEEDED: ProcessorPaymentResponseFactory.build(
      ...localTimes.map(time => ({date: time, postedDate: time})),
    ),
    GET_SCHEDULED_PAYMENTS_SUCCEEDED: {
      scheduledPayments: localTimes.map((paymentDatetime, paymentId) => ({paymentDatetime, paymentId})),
    },
  });
  // Months count from 0, so 3 is April. Posted payments come latest first, whereas the scheduled
  // ones below come earliest first, their ids being the indexes in localTimes.
  const inCycle = [new Date(2024, 3, 18, 9), new Date(2024, 2, 26, 0, 5)];

  expect(postedPaymentsThisPaymentCycleSelector(state).map(payment => payment.postedDate)).toEqual(inCycle);
  expect(scheduledPaymentsThisPaymentCycleSelector(state).map(({paymentId}) => paymentId)).toEqual([1, 2]);
});

test('fees count from the first to the last day of the closed cycle', () => {
  const fee = (
    id: string,
    transactionDate: string,
    amount: string,
    transactionTypeId: TransactionTypeId,
  ) => ({
    id,
    amount,
    transactionDate,
    transactionTypeId,
  });
  const state = stateAfter({
    GET_STATEMENT_SUCCEEDED,
    GET_TRANSACTIONS_SUCCEEDED: transactionsOf(
      fee('annual', '2024-02-26T00:05:00', '-59', TransactionTypeId.ANNUAL_FEE),
      fee('late', '2024-03-25T23:55:00', '-29', TransactionTypeId.LATE_PAYMENT_FEE),
      fee('taken back', '2024-03-25T23:55:00', '29', TransactionTypeId.LATE_PAYMENT_FEE_ADJUSTMENT),
      fee('next cycle', '2024-03-26T00:05:00', '-29', TransactionTypeId.LATE_PAYMENT_FEE),
      fee('no fee', '2024-03-01T12:00:00', '-80', TransactionTypeId.PURCHASE),
    ),
  });
  // The default applies only when the argument is left out; a null is passed on and stands for
  // having no closed statement.
  const feesOf = (statement = closedStatementSelector(state)) =>
    calculateTotalFeesChargedLastBillingCycle(sortedTransactionsSelector(state), statement);

  // 59 + 29 - 29 = 59: the fee taken back cancels the late one, the fee of 26 March belongs to the
  // next cycle, and a purchase is no fee.
  expect(feesOf()).toBe(59);
  expect(feesOf(null)).toBe(0);
});

test('a card is due on the day named', () => {
  const state = stateAfter({GET_CARD_SUCCEEDED: {dueDate: '2021-01-28'}});
  // Read as midnight UTC, the bare date would format as 27 January on devices west of Greenwich.
  expect(format(nextDueDateSelector(state)!, 'yyyy-MM-dd')).toBe('2021-01-28');
});

test("AutoPay shows the business time zone's clock, other payments that of the device", () => {
  const noonUtc = '2024-05-26T12:00:00Z';
  const state = stateAfter({
    GET_SCHEDULED_PAYMENTS_SUCCEEDED: {
      scheduledPayments: [
        {autoPay: true, paymentDatetime: noonUtc, paymentId: 1},
        {autoPay: false, paymentDatetime: noonUtc, paymentId: 2},
      ],
    },
  });
  const [autoPay, other] = scheduledPaymentsArraySelector(state);

  // Noon UTC is 8:00 on a clock four hours behind. The date holds those clock figures as local
  // time, so it shows 8:00 on every device and is not the true instant.
  expect(autoPay!.paymentDatetime).toEqual(new Date(2024, 4, 26, 8));
  expect(other!.paymentDatetime).toEqual(new Date(noonUtc));
});
