import {markModalAsDismissed} from '#/actions/creators';
import type {AppAction} from '#/actions/types';
import {CardStatusCode} from '#/constants/card';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {rootReducer} from '#/reducers/root';
import {stateAfter} from '#/testing/stateAfter';
import {getDueNotices} from './noticesAfterSignIn';

const suspended = {GET_CARD_SUCCEEDED: {isOverdue: true, status: CardStatusCode.INACTIVE}};
const noInteractions = {GET_PRODUCT_INTERACTIONS_SUCCEEDED: {productInteractions: []}};
const reasons = {
  FETCH_CONNECTIONS_SUCCEEDED: {connections: [{connectionId: 1, status: 'loginRequired'}]},
  GET_CARD_SUCCEEDED: {status: CardStatusCode.OPEN},
  GET_FEATURE_FLAGS_SUCCEEDED: {featureFlags: {bankRelinking: true, incomeUpdate: true}},
  GET_INCOME_SUCCEEDED: {shouldUpdate: true},
  ...noInteractions,
};
const relinkingDismissed = {
  productInteractions: [
    {
      lastInteractionType: productInteractionTypes.DISMISSED,
      name: productInteractionNames.BANK_RELINKING_MODAL_DISMISSED,
      uuid: '1',
    },
  ],
};

test.each<[string, object, string[]]>([
  ['a bank and the income', {}, ['bankRelinking', 'incomeUpdate']],
  ['a suspended card and a bank', suspended, ['cardSuspendedNotification', 'bankRelinking']],
  [
    'a settlement on offer instead of the suspension',
    {...suspended, GET_SETTLEMENT_OFFERS_SUCCEEDED: {shouldShowSettlementOffers: true}},
    ['bankRelinking'],
  ],
  ['the bank put away before', {GET_PRODUCT_INTERACTIONS_SUCCEEDED: relinkingDismissed}, ['incomeUpdate']],
  // What was put away would come again otherwise.
  [
    'nobody knows what was put away',
    {GET_PRODUCT_INTERACTIONS_SUCCEEDED: {productInteractions: []}, GET_PRODUCT_INTERACTIONS_FAILED: {}},
    [],
  ],
  ['switched off', {GET_FEATURE_FLAGS_SUCCEEDED: {featureFlags: {}}}, []],
])('%s', (_, answers, notices) => {
  expect(getDueNotices(stateAfter({...reasons, ...answers}))).toEqual(notices);
});

test('what was dismissed in this run is not due again', () => {
  const state = stateAfter({...reasons, ...suspended});
  const dismiss = markModalAsDismissed('cardSuspendedNotification') as unknown as AppAction;
  expect(getDueNotices(rootReducer(state, dismiss))).toEqual(['bankRelinking']);
});
