import {subDays} from 'date-fns/subDays';
import {CARD_PROGRAM, CardStatusCode} from '#/constants/card';
import {getToday} from '#/constants/dates';
import type {RootState} from '#/reducers/root/types';
import {stateAfter} from '#/testing/stateAfter';
import {activityFeedSelector, filteredActivityFeedSelector, hasMoreActivitySelector} from '.';

const daysAgo = (days: number) => subDays(getToday(), days).toISOString();
const dayOf = (days: number) => daysAgo(days).slice(0, 10);
const idsOf = (state: RootState) => activityFeedSelector(state).map(({id}) => id);

const noon = daysAgo(5);
const busyDay = {
  GET_TRANSACTIONS_SUCCEEDED: {
    transactions: [
      {amount: '-5', id: 'older', transactionDate: daysAgo(20), transactionTypeId: '00'},
      {amount: '-5', id: 'purchase', transactionDate: noon, transactionTypeId: '00'},
      {amount: '-1', id: 'interest', transactionDate: daysAgo(1), transactionTypeId: 'FC'},
      {amount: '5', id: 'bank payment', transactionDate: noon, transactionTypeId: '46'},
      {amount: '0', id: 'new card', transactionDate: noon, transactionTypeId: 'RC'},
      {
        amount: '9',
        id: 'hold',
        description: 'Check Payment hold',
        transactionDate: noon,
        transactionTypeId: 'QQ',
      },
    ],
  },
  GET_CARD_LINKED_OFFERS_SUCCEEDED: {
    offerAuthEvents: [{merchant: 'Nike', offerTitle: '5%', transactionDate: noon, uuid: 'offer'}],
  },
  GET_PAST_PAYMENTS_SUCCEEDED: {
    payments: [
      {amount: '5', date: noon, id: 1, status: 'P'},
      {amount: '5', date: daysAgo(40), id: 2, postedDate: daysAgo(2), status: 'P'},
      {amount: '5', date: daysAgo(400), id: 3, postedDate: daysAgo(2), status: 'P'},
    ],
  },
};

test('the sources are merged newest first; of one moment, transactions come before offers and payments', () => {
  const state = stateAfter(busyDay);
  expect(idsOf(state)).toEqual(['interest', 'payment-2', 'purchase', 'offer', 'payment-1', 'older']);
  const {all, feesAndInterest, perks, purchases} = filteredActivityFeedSelector(state);
  expect(all).toBe(activityFeedSelector(state));
  expect([feesAndInterest, perks, purchases].map(list => list.map(({id}) => id))).toEqual([
    ['interest'],
    ['offer'],
    ['purchase', 'older'],
  ]);
});

test('the feed is made anew only when something in it has changed', () => {
  const state = stateAfter(busyDay);
  const later = stateAfter({GET_PAYMENT_SOURCES_SUCCEEDED: {}}, state);
  expect(activityFeedSelector(later)).toBe(activityFeedSelector(state));
});

test('the payments service is listed behind its switch, without payments to come', () => {
  const payment = {amount: {amount: 2550}, source: 'AUTOPAY'};
  const answers = {
    GET_TRANSACTIONS_SUCCEEDED: {transactions: []},
    GET_PAYMENTS_SUCCEEDED: {
      payments: [
        {...payment, date: dayOf(3), paymentUuid: 'a', status: 'SETTLED'},
        {...payment, date: dayOf(3), paymentUuid: 'b', status: 'SCHEDULED'},
        {...payment, date: dayOf(300), paymentUuid: 'c', status: 'SETTLED'},
      ],
    },
  };
  expect(idsOf(stateAfter(answers))).toEqual([]);
  const state = stateAfter({
    ...answers,
    GET_FEATURE_FLAGS_SUCCEEDED: {featureFlags: {usePaymentsMicroService: true}},
  });
  expect(activityFeedSelector(state)).toMatchObject([
    {
      id: 'payment-a',
      record: {amount: 25.5, isAutopay: true, isFinishedPayment: true, statusText: 'Processed'},
    },
  ]);
});

test('all cash back of one statement makes one item with a sum for each kind', () => {
  const earning = (amount: number, days: number) => ({amount, dateCreated: daysAgo(days), statementId: 7});
  const state = stateAfter({
    GET_CASHBACK_EARNINGS_SUCCEEDED: {earnings: [earning(1, 9), earning(2, 8)]},
    GET_CARD_LINKED_OFFERS_EARNINGS_SUCCEEDED: {earnings: [earning(4, 6)]},
  });
  expect(activityFeedSelector(state)).toMatchObject([
    {record: {offersAmount: 4, rewardsAmount: 3}, time: Date.parse(daysAgo(6))},
  ]);
});

const newMember = (card: object, user = {dateCreated: daysAgo(3)}, transactions: object[] = []) => {
  const state = stateAfter({GET_TRANSACTIONS_SUCCEEDED: {transactions}, GET_USER_PROFILE_SUCCEEDED: user});
  return {...state, card: {...state.card, ...card}};
};
const beginning = ['cardShipped', 'accountCreated', 'approved'];
const reissued = {id: 'new card', transactionDate: daysAgo(1), transactionTypeId: 'RC'};

test.each([
  {
    card: {program: CARD_PROGRAM.TOVRA_1_ARDO, status: CardStatusCode.OPEN},
    expected: ['transactionsPlaceholder', 'annualFeePlaceholder', 'cardActivated', ...beginning],
  },
  {
    card: {program: CARD_PROGRAM.TOVRA_1_ARDO, status: CardStatusCode.ISSUED_INACTIVE},
    expected: ['transactionsPlaceholder', ...beginning],
  },
  {
    card: {program: CARD_PROGRAM.TOVRA_1_ARDO_TEST, status: CardStatusCode.OPEN},
    expected: ['transactionsPlaceholder', 'cardActivated', ...beginning],
  },
])('a new member with $card reads $expected', ({card, expected}) => {
  expect(idsOf(newMember(card, undefined, [reissued]))).toEqual(expected);
});

test('older activity is offered until the feed reaches back to the start of the account', () => {
  const createdDaysAgo = (days: number) => newMember({}, {dateCreated: daysAgo(days)});
  expect(hasMoreActivitySelector(createdDaysAgo(300))).toBe(true);
  expect(idsOf(createdDaysAgo(300))).toEqual([]);
  expect(hasMoreActivitySelector(createdDaysAgo(30))).toBe(false);
  expect(hasMoreActivitySelector(stateAfter({}))).toBeNull();
});
