import {analyticsEvents} from '#/constants/analyticsEvents';
import {PaymentSourceFactory} from '#/mocks/fixtures/paymentSources';
import {stateAfter} from '#/testing/stateAfter';
import {getCurrentMilestoneSelector, quickPaymentOptionsSelector} from './amount/milestones';
import {
  defaultPaymentSourceIdSelector,
  initialAmountSelector,
  minimumPaymentAmountSelector,
} from './initialValues';
import {validateAmount} from './validateAmount';

interface Debts {
  pastDue?: number;
  minimum?: number;
  statement?: number;
  current?: number | null;
  startsAtMinimum?: boolean;
}

const owing = ({current = null, minimum, pastDue, startsAtMinimum = false, statement = 0}: Debts) =>
  stateAfter({
    GET_CARD_SUCCEEDED: {delinquentDueAmount: pastDue, maxPaymentAmount: current, remainingMinPay: minimum},
    GET_FEATURE_FLAGS_SUCCEEDED: {featureFlags: {useMinPayDefaultForDpdMember: startsAtMinimum}},
    GET_STATEMENT_SUCCEEDED: {
      statements: [
        {statementDate: '2024-04-26'},
        {remainingStatementBalance: statement, statementDate: '2024-03-26', statementDateFrom: '2024-02-26'},
      ],
    },
  });

test.each<[Debts, minimum: number, initial: number]>([
  [{pastDue: 25, minimum: 40, statement: 500, current: 750}, 1, 25],
  [{pastDue: 25, minimum: 40, startsAtMinimum: true}, 1, 40],
  [{pastDue: 25, minimum: 0, startsAtMinimum: true}, 0, 25],
  [{pastDue: 0.3, minimum: 0.3}, 0.3, 0.3],
  [{minimum: 35, statement: 120, current: 300}, 1, 120],
  [{minimum: 0, statement: 0.4, current: 0.4}, 0.01, 0.4],
  [{statement: 0.005, current: 0.005}, 0.01, 0.01],
  [{current: 312.456}, 1, 312.456],
  [{minimum: 0, current: 0}, 0, 0],
  [{minimum: 25, statement: 120, current: 0.5}, 0.5, 0.5],
  // The account is in credit, the second time by a refund that the statement does not know of.
  [{minimum: 0, current: -80}, 0, 0],
  [{minimum: 0, statement: 50, current: -80}, 1, 0],
])('%j: at least $%d, at first $%d', (debts, minimum, initial) => {
  const state = owing(debts);
  expect(minimumPaymentAmountSelector(state)).toBe(minimum);
  expect(initialAmountSelector(state)).toBe(initial);
});

test.each<[Debts, string]>([
  [{minimum: 35, statement: 500, current: 750}, 'MIN_PAY 35, STATEMENT_BALANCE 500, CURRENT_BALANCE 750'],
  [
    {pastDue: 100, minimum: 100, statement: 500, current: 750},
    'OVERDUE 100, STATEMENT_BALANCE 500, CURRENT_BALANCE 750',
  ],
  [
    {pastDue: 50, minimum: 35, statement: 500, current: 750},
    'OVERDUE 50, STATEMENT_BALANCE 500, CURRENT_BALANCE 750',
  ],
  [{pastDue: 20, minimum: 35, statement: 500, current: 750}, 'OVERDUE 20, MIN_PAY 35, STATEMENT_BALANCE 500'],
  [{minimum: 35, statement: 35, current: 35.00000000000001}, 'MIN_PAY 35'],
  [{minimum: -10, statement: 0, current: 34.28}, 'CURRENT_BALANCE 34.28'],
  [{minimum: 0, current: 120}, 'CURRENT_BALANCE 120'],
  [{current: -80}, ''],
  // A payment is on its way.
  [{minimum: 25, statement: 120, current: 40}, 'MIN_PAY 25, CURRENT_BALANCE 40'],
])('%j offers %s', (debts, options) => {
  const texts = quickPaymentOptionsSelector(owing(debts)).map(
    ({amount, milestone}) => `${milestone} ${amount}`,
  );
  expect(texts.join(', ')).toBe(options);
});

test('an amount belongs to the debt that it pays', () => {
  const milestoneOf = getCurrentMilestoneSelector(
    owing({pastDue: 20, minimum: 35, statement: 500, current: 750}),
  );
  expect([0, 20, 21, 35, 35.01, 500, 501].map(milestoneOf)).toEqual([
    'UNDEFINED',
    'OVERDUE',
    'MIN_PAY',
    'MIN_PAY',
    'STATEMENT_BALANCE',
    'STATEMENT_BALANCE',
    'CURRENT_BALANCE',
  ]);
  expect(getCurrentMilestoneSelector(owing({current: 0}))(0)).toBe('CURRENT_BALANCE');
});

test.each<[amount: number, minAmount: number, maxAmount: number | null, error: string | undefined]>([
  [0, 1, 100, undefined],
  [0.5, 1, 0.2, 'You must pay at least $1.00.'],
  [1, 1, 100, undefined],
  [1086.19, 1, 1086.1899999999998, undefined],
  [1086.2, 1, 1086.1899999999998, 'You cannot pay more than your Current Balance.'],
  [100, 1, null, undefined],
])('$%d between %d and %s', (formAmount, minAmount, maxAmount, error) => {
  const record = jest.spyOn(analyticsEvents.LESS_THAN_MIN_PAYMENT_ATTEMPTED, 'record').mockImplementation();
  expect(validateAmount({formAmount, maxAmount, minAmount}).amount).toBe(error);
  expect(record).toHaveBeenCalledTimes(error?.includes('least') ? 1 : 0);
});

test('the account used last is proposed, unless the bank has returned its payment', () => {
  const defaultOf = (...sources: object[]) =>
    defaultPaymentSourceIdSelector(
      stateAfter({
        GET_PAYMENT_SOURCES_SUCCEEDED: {
          paymentSources: sources.map(source => PaymentSourceFactory.build(source)),
        },
      }),
    );
  const returned = {id: 1, lastAuthCode: 'R10'};
  expect(defaultOf(returned, {id: 2}, {id: 3})).toBe(2);
  expect(defaultOf(returned, {id: 2, isMostRecentlyUsed: false})).toBeNull();
});
