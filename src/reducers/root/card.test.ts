import {actionTypes} from '#/actions/actionTypes';
import {CardStatusCode} from '#/constants/card';
import {partially} from '#/testing/partially';
import {type CardState, cardInitialState, cardReducer, reduceGetCardSucceeded} from './card';

const reduce = partially(cardReducer);

test('a balance owed turns positive, and a balance of nothing shows no minus sign', () => {
  const owedOf = (ledgerBalance?: number | string) => reduceGetCardSucceeded({ledgerBalance}).ledgerBalance;

  expect([-37.67, '-37.67', 12, 0].map(owedOf)).toEqual([37.67, 37.67, -12, 0]);
  expect(owedOf('nothing')).toBeNull();
  expect(owedOf()).toBeNull();
});

test('an answer keeps what it does not speak of, but for pending payments and dates', () => {
  const first = reduceGetCardSucceeded({
    apr: 14.43,
    dueDate: '2021-01-28',
    isOverdue: true,
    maxPaymentDate: '2021-02-26T00:00:00Z',
    pendingPaymentsAmount: 20,
  });
  const second = reduceGetCardSucceeded({apr: 15, balance: 3, dueDate: '', maxPaymentDate: 'soon'}, first);

  expect(second).toMatchObject({apr: 15, isOverdue: true, maxPaymentDate: null, nextDueDate: null});
  expect(second.pendingPaymentsAmount).toBeUndefined();
  expect(second).not.toHaveProperty('balance');
});

test.each<[string, object, Partial<CardState>, Partial<CardState>]>([
  [
    'opens the card',
    {active: true},
    {canBeActivated: true},
    {canBeActivated: false, status: CardStatusCode.OPEN},
  ],
  [
    'leaves an unknown activation open',
    {active: true},
    {},
    {canBeActivated: null, status: CardStatusCode.OPEN},
  ],
  [
    'changes nothing when refused',
    {active: false},
    {canBeActivated: true},
    {canBeActivated: true, status: null},
  ],
])('an answered activation %s', (_effect, payload, before, after) => {
  const state = {...cardInitialState, ...before};
  expect(reduce(state, {type: actionTypes.ACTIVATE_CARD_SUCCEEDED, payload})).toMatchObject(after);
});

test('a failed activation tells why, also without an answer', () => {
  const failWith = (payload: unknown) => reduce(undefined, {type: actionTypes.ACTIVATE_CARD_FAILED, payload});

  expect(failWith({body: {error: 'Wrong digits', locked: true}})).toMatchObject({
    activationError: 'Wrong digits',
    isActivationLocked: true,
  });
  expect(failWith('Error')).toMatchObject({activationError: '', isActivationLocked: false});
});
